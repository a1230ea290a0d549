export interface BreadcrumbLinkModel {
  labelKey: string;
  /** A route of the app, or an address that opens outside. */
  linkType: 'routerLink' | 'externalLink';
  link: string;
}
