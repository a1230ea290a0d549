import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { UrlService } from './url.service';

/** Goes to a page of this app; an address that no page has opens outside. No page uses it. */
@Injectable({ providedIn: 'root' })
export class HubRouterNavigationService {
  private readonly router = inject(Router);
  private readonly urlService = inject(UrlService);

  async navigateByUrl(url: string): Promise<boolean> {
    try {
      return await this.router.navigateByUrl(url);
    } catch {
      this.urlService.navigateToUrl(url);
      return true;
    }
  }

  openInNewTab(url: string): void {
    this.urlService.navigateToUrlInNewTab(url);
  }
}
