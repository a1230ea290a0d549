import { Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { injectPortalPage } from './portal-page';

@Injectable({ providedIn: 'root' })
export class LoginUrlFactoryService {
  private readonly page = injectPortalPage();

  readonly createLoginUrl = (context: SessionContext) =>
    this.page(`/identity/${context}/app/MyPasswords?mode=passwords`);
}
