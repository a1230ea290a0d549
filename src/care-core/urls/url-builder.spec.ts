/*
 * Checks how the builder joins base address, query and hash, with a location whose host name
 * includes the scheme.
 */
import { UrlBuilder } from './url-builder';

const site = 'https://www.test.example';

function urlBuilder(href = site) {
  return new UrlBuilder({ nativeLocation: { href, hostname: site } });
}

describe('UrlBuilder', () => {
  // A base address that starts with "http" or "www" stays as it is. Anything else is put under the
  // site, with a slash added where it lacks one.
  it.each([
    ['/de/privatkunden/zubehoer.html', `${site}/de/privatkunden/zubehoer.html`],
    ['https://portal.example/x', 'https://portal.example/x'],
    ['www.portal.example/x', 'www.portal.example/x'],
    ['.evil.example/x', `${site}/.evil.example/x`],
    ['@evil.example', `${site}/@evil.example`],
    ['//evil.example', `${site}//evil.example`],
    ['', site],
  ])('takes "%s" to %s', (baseUrl, url) => {
    expect(urlBuilder().withBaseUrl(baseUrl).buildUrl()).toBe(url);
  });

  // An address that already has a "?" gets "&" even when nothing follows the "?", hence `/x?&`.
  // Keys stay unencoded, values do not, and a repeated key appears twice.
  it.each([
    ['/x', '/x?a%b=1%20%26%202&mode=true&a%b=%2B41#/catalog?x'],
    ['/x?', '/x?&a%b=1%20%26%202&mode=true&a%b=%2B41#/catalog?x'],
  ])('puts query and hash behind %s in the order in which they came', (baseUrl, url) => {
    const builder = urlBuilder()
      .withHashPath('/catalog?x')
      .withParameter('a%b', '1 & 2')
      .withParameter('mode', true)
      .withParameter('a%b', '+41');
    expect(builder.withBaseUrl(baseUrl).buildUrl()).toBe(site + url);
  });

  // The first address has no "/vavavezir", so `back` is left out altogether.
  it.each([
    [site, '/x?full=https%3A%2F%2Fwww.test.example'],
    [
      `${site}/vavavezir/a?b=1`,
      '/x?full=https%3A%2F%2Fwww.test.example%2Fvavavezir%2Fa%3Fb%3D1&back=%2Fvavavezir%2Fa%3Fb%3D1',
    ],
  ])('sends the customer back to %s', (href, url) => {
    const builder = urlBuilder(href).withReturnUrlParameter('full').withRelativeReturnUrlParameter('back');
    expect(builder.withBaseUrl('/x').buildUrl()).toBe(site + url);
  });
});
