import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { requireAny, toApiNumber } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { defer, map, Observable } from 'rxjs';
import { Connectivity, DeviceConfig, MobileDevice } from './device-config';

interface ServiceConfigurationResponse {
  connectivities?: (Connectivity | null)[] | null;
  spamFilterActive?: boolean;
}

/** What the network knows of a mobile number. For a number that is none, nothing is sent and the stream fails. */
@Injectable({ providedIn: 'root' })
export class PhoneServiceConfigurationService {
  private readonly http = inject(HttpClient);

  getPhoneServiceConfiguration(msisdn: string): Observable<DeviceConfig> {
    return this.get<ServiceConfigurationResponse | null>(msisdn).pipe(
      map((response) => getDevicesOption(msisdn, response)),
    );
  }

  getDeviceImei(msisdn: string, iccid: string): Observable<string | undefined> {
    return this.get<{ imeisv?: string }>(msisdn, backEndAddress`/imei/${iccid}`).pipe(map(({ imeisv }) => imeisv));
  }

  private get<Response>(msisdn: string, path = ''): Observable<Response> {
    return defer(() =>
      this.http.get<Response>(backEndAddress`/qox/rir/serviceconfiguration/v1/${toApiNumber(msisdn)}` + path),
    );
  }
}

function getDevicesOption(msisdn: string, response: ServiceConfigurationResponse | null): DeviceConfig {
  const { connectivities, spamFilterActive } = requireAny(response, 'connectivities', 'spamFilterActive');
  const devices = (connectivities ?? []).filter(isKnown).map((connectivity) => new MobileDevice(connectivity));
  return new DeviceConfig(msisdn, devices, spamFilterActive);
}

const isKnown = (connectivity: Connectivity | null): connectivity is Connectivity =>
  !!connectivity && connectivity.connectivityStatus !== 'unknown';
