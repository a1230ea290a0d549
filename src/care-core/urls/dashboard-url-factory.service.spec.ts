import { DashboardUrlFactoryService } from './dashboard-url-factory.service';

describe('DashboardUrlFactoryService', () => {
  const urls = new DashboardUrlFactoryService();

  it.each([
    [urls.getDeviceAndSimMobileSubpageUrl('A', 'B'), 'dashboard/mobile/devices/A/device/B'],
    [urls.getTvRadioLineupsDetailUrl('7', 3), 'dashboard/tv/lineups/7/3'],
    [urls.getTelephonyCallHistoryUrl('V1-_-n1'), 'dashboard/telephony/callhistory/V1-_-n1'],
    [urls.getMailSettingsSubpageUrl('a/b?c#d'), 'dashboard/mail/settings/a%2Fb%3Fc%23d'],
    [urls.getDeviceAndSimMobileSubpageUrl('..', '.'), 'dashboard/mobile/devices/%252E%252E/device/%252E'],
  ])('leads to %s', (url, expected) => {
    expect(url).toBe(expected);
  });
});
