import { Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { injectPortalPage } from './portal-page';

/** The portal in which customers say what they permit. */
@Injectable({ providedIn: 'root' })
export class PexaUrlFactoryService {
  private readonly page = injectPortalPage();

  readonly createPermissionUrl = (context: SessionContext) => this.page(`/pexa/${context}/overview`);
}
