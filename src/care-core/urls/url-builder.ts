import { LocationRef, onOrigin } from '@front-end-library';

/** Builds one address of the operator's web site. Its query keeps the order in which the parameters came. */
export class UrlBuilder {
  private baseUrl = '';
  private hashPath = '';
  private readonly parameters: string[] = [];

  constructor(private readonly locationRef: LocationRef) {}

  withBaseUrl(url: string): this {
    this.baseUrl = url;
    return this;
  }

  withParameter(key: string, value: string | number | boolean): this {
    this.parameters.push(`${key}=${encodeURIComponent(value)}`);
    return this;
  }

  /** Tells a portal where to send the customer back to. */
  withReturnUrlParameter(key: string): this {
    return this.withParameter(key, this.locationRef.nativeLocation.href);
  }

  /** The same without the host; only the customer area on the web site has such an address. */
  withRelativeReturnUrlParameter(key: string): this {
    const relativeUrl = /\/vavavezir.*/.exec(this.locationRef.nativeLocation.href)?.[0];
    return relativeUrl ? this.withParameter(key, relativeUrl) : this;
  }

  /** Goes behind the "#" as it is. */
  withHashPath(path: string): this {
    this.hashPath = path;
    return this;
  }

  buildUrl(): string {
    const address = this.absoluteBaseUrl();
    const separator = address.includes('?') ? '&' : '?';
    const query = this.parameters.length ? separator + this.parameters.join('&') : '';
    const hash = this.hashPath ? `#${this.hashPath}` : '';
    return address + query + hash;
  }

  private absoluteBaseUrl(): string {
    if (/^(http|www)/.test(this.baseUrl)) return this.baseUrl;

    return onOrigin(this.locationRef.nativeLocation.hostname, this.baseUrl);
  }
}
