import { Injectable } from '@angular/core';
import { injectUrl, RETURN_URL } from './inject-url';

/** The page on which customers prove their identity to see and do more. */
@Injectable({ providedIn: 'root' })
export class ReglevelStepupUrlBuilderService {
  private readonly url = injectUrl();

  readonly createReglevelStepupUrl = () => this.url('/identity/online/app/RegLevelStepup?', { returnurl: RETURN_URL });
}
