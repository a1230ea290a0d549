/** Opens what hubs, tiles and links lead to, be it a page of this app or of a portal. The app shell provides it. */
export abstract class HubNavigationService {
  abstract navigateByUrl(url: string): Promise<boolean>;
  abstract openInNewTab(url: string): void;
}
