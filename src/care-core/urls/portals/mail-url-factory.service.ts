import { inject, Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { SessionContext } from '@front-end-library';
import { UserStoreService } from '../../user/user-store.service';
import { RELATIVE_RETURN_URL } from '../inject-url';
import { injectPortalPage } from './portal-page';

@Injectable({ providedIn: 'root' })
export class MailUrlFactoryService {
  private readonly page = injectPortalPage();
  private readonly context = toSignal(inject(UserStoreService).selectLegacySessionContext(), {
    initialValue: SessionContext.ONLINE,
  });

  readonly createMailOverviewUrl = () => this.page(`/internet/${this.context()}/app/Mail?mode=overview`);
  readonly createMailSettingsUrl = () =>
    this.page(`/internet/${this.context()}/app/Mail?mode=settings`, { backlink: RELATIVE_RETURN_URL });
  readonly createMailSplitUrl = () =>
    this.page(`/internet/${this.context()}/app/Mail?mode=split`, { backlink: RELATIVE_RETURN_URL });
  readonly createMailTakeoverUrl = () => this.page(`/internet/${this.context()}/app/Mail?mode=zusammenfuehren`);
  readonly createMailPasswordResetUrl = () => this.page(`/internet/${this.context()}/app/Password?mode=mail_change`);
  readonly createServicePackageUrl = () =>
    this.page(`/internet/${this.context()}/app/ServicePackageExtService?mode=overview`, {
      backlink: RELATIVE_RETURN_URL,
    });
}
