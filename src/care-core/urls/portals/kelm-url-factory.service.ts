import { Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { injectPortalPage } from './portal-page';

/** The self-care portal for business telephony. */
@Injectable({ providedIn: 'root' })
export class KelmUrlFactoryService {
  private readonly page = injectPortalPage();

  readonly createKelmOverviewUrl = (vcn: string, context: SessionContext) =>
    this.page(`/kelm/${context}/app/Halvorn`, { cust: vcn });
  readonly createKelmHalvornSelfcareUrl = (context: SessionContext) =>
    this.page(`/kelm/${context}/app/Halvorn`, { mode: 'selfcare' });
  /** `contractKey` is the integration id of the product. */
  readonly createKelmContractOverviewUrl = (contractKey: string, vcn: string, context: SessionContext) =>
    this.page(`/kelm/${context}/app/Halvorn`, { cust: vcn, contractKey });

  readonly createKelmHelmdeckOverviewUrl = (context: SessionContext) => this.page(`/kelm/${context}/app/Helmdeck`);
  readonly createKelmHelmdeckSelectedNumbersUrl = (context: SessionContext) =>
    this.page(`/kelm/${context}/app/Helmdeck`, { selected: 'numbers' });
  readonly createKelmHelmdeckSelectedCommunicationPackagesUrl = (context: SessionContext) =>
    this.page(`/kelm/${context}/app/Helmdeck`, { selected: 'communicationPackages' });
}
