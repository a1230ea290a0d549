import { inject, Injectable } from '@angular/core';
import { UrlBuilderService } from './url-builder.service';

/** The page on which customers prove their identity to see and do more. */
@Injectable({ providedIn: 'root' })
export class ReglevelStepupUrlBuilderService {
  private readonly urlBuilderService = inject(UrlBuilderService);

  createReglevelStepupUrl(): string {
    return this.urlBuilderService
      .urlBuilder()
      .withBaseUrl('/identity/online/app/RegLevelStepup?')
      .withReturnUrlParameter('returnurl')
      .buildUrl();
  }
}
