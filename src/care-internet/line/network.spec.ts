/*
 * Checks the requests that the two network services send and how they reshape the answers,
 * including one answer that has to be refused.
 */
import { TestBed } from '@angular/core/testing';
import { answer } from '@front-end-library/testing';
import { firstValueFrom } from 'rxjs';
import { provideInternetSurroundings } from '../testing';
import { LineCapabilityService } from './line-capability.service';
import { ServiceStatusService } from './service-status.service';

describe('what the network knows of a line', () => {
  beforeEach(() => TestBed.configureTestingModule({ providers: provideInternetSurroundings() }));

  it('asks for outages without empty parameters, and fills the lists that the answer lacks', async () => {
    // `firstValueFrom` subscribes at once, so the request is already waiting when `answer` is
    // called; awaiting it here would block the test.
    const outages = firstValueFrom(TestBed.inject(ServiceStatusService).getOutages('100', '', 'INTERNET'));

    const request = answer('outages', { outages: [{ id: '1' }, { workaround: { title: 'Restart' } }] });

    // The empty access id leaves no `accessId=` behind.
    expect(request.urlWithParams).toBe('/qox/rir/servicestatus/outages/v1/100?services=INTERNET');
    // `toEqual` ignores undefined properties, so the undefined `workaround` of the first outage
    // need not be listed.
    expect(await outages).toEqual([
      { id: '1', actions: [], additionalInfos: [] },
      { actions: [], additionalInfos: [], workaround: { title: 'Restart', urls: [] } },
    ]);
  });

  it('names itself when it asks for the capability, and refuses an expansion that lacks a language', async () => {
    const capability = firstValueFrom(TestBed.inject(LineCapabilityService).getAvailableCapability('Z1'));

    // Italian is the one that is missing.
    const request = answer('availableCapability?addressId=Z1', { extension: { de: {}, en: {}, fr: {} } });

    expect(request.headers.get('consumer')).toBe('INTERNET_HUB');
    await expect(capability).rejects.toThrow('lacks a language');
  });
});
