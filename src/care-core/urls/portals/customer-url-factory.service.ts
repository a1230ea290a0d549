import { Injectable } from '@angular/core';
import { SessionContext } from '@front-end-library';
import { injectPortalPage } from './portal-page';

/** The app leads to some of these pages only. */
@Injectable({ providedIn: 'root' })
export class CustomerUrlFactoryService {
  private readonly page = injectPortalPage();

  readonly createMyDataResUrl = (context: SessionContext) => this.page(`/customer/${context}/app/MyData?mode=overview`);
  readonly createMyDataCompanyUrl = (context: SessionContext) =>
    this.page(`/customer/${context}/app/MyDataSme?mode=enterprise`);
  readonly createMyEnterpriseUrl = (vcn: string, context: SessionContext) =>
    this.page(`/customer/${context}/app/MyDataSme?mode=enterprise`, { cust: vcn });
  readonly createExportContractUrl = (vcn: string, context: SessionContext) =>
    this.page(`/customer/${context}/app/MyDataSme?mode=overview`, { cust: vcn });

  readonly createPrivacyUrl = (context: SessionContext) =>
    this.page(`/customer/${context}/app/PrivacySettings?mode=overview`);
  readonly createRoleHintUrl = (context: SessionContext) => this.page(`/customer/${context}/app/EmployeeManagement`);
  readonly createDocumentUrl = (context: SessionContext) => this.page(`/customer/${context}/app/Document`);

  /** `key` is the integration id of the product. */
  readonly createPbxUrl = (key: string, context: SessionContext) =>
    this.page(`/customer/${context}/app/ContractOverview?mode=details`, { key });
  readonly createAddProductQuadraOtherUrl = (context: SessionContext) =>
    this.page(`/customer/${context}/app/AddProduct`);
  readonly createRegisterWorkplaceServiceUrl = (context: SessionContext) =>
    this.page(`/customer/${context}/app/RegisterWorkplaceService`);
}
