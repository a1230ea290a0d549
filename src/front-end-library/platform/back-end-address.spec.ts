import { backEndAddress } from './back-end-address';

describe('backEndAddress', () => {
  it.each([
    ['9100000001', '/lines/9100000001/state?of=9100000001'],
    ['../x?a=b&c#d', '/lines/..%2Fx%3Fa%3Db%26c%23d/state?of=..%2Fx%3Fa%3Db%26c%23d'],
    ['..', '/lines/%252E%252E/state?of=..'],
  ])('keeps %s in its place', (value, address) => {
    expect(backEndAddress`/lines/${value}/state?of=${value}`).toBe(address);
  });
});
