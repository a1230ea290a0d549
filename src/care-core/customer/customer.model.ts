import { CustomerSegment } from '@front-end-library';

export enum CustomerType {
  Company = 'Company',
  Person = 'Person',
}

export interface CustomerAddress {
  zorinId?: string;
  street: string;
  postCode: string;
  city: string;
  /** The city for display; the head office says so behind it. */
  locationCity: string;
  houseNumber: string;
  houseName: string;
}

export interface IndividualIdentification {
  type?: string;
  permitType?: string;
  identificationId?: string;
  idAvailable?: boolean;
  expirationDate?: string;
  documentRef?: string;
}

/** One customer that the user may act for. */
export interface CustomerModel {
  /** Customer number; a user with a low registration level has none. */
  vcn?: string;
  /** Account number. */
  bavn?: string;
  integrationId?: string;
  parentVcn?: string;
  isHeadquarter?: boolean;
  companyIndex?: unknown;
  salutation?: string;
  title?: string;
  fullName?: string;
  givenName?: string;
  familyName?: string;
  email?: string;
  emailStatus?: string;
  phoneNumber?: string;
  fixnetPhoneNumber?: string;
  address: CustomerAddress;
  birthDate?: string;
  nationality?: string;
  preferredLanguage?: string;
  subType?: string;
  subSegment?: string;
  comment?: string;
  blockedForPurchases?: boolean;
  individualIdentification?: IndividualIdentification;
}

/** The customers together with what holds for all of them. Its methods have no caller. */
export class CustomerProfileModel {
  constructor(
    readonly scenario: string,
    readonly segment: CustomerSegment,
    readonly type: string,
    readonly customers: CustomerModel[],
  ) {}

  isSme(): boolean {
    return this.segment === CustomerSegment.SME;
  }

  isRes(): boolean {
    return this.segment === CustomerSegment.RES;
  }

  isPerson(): boolean {
    return this.type === CustomerType.Person;
  }

  isCompany(): boolean {
    return this.type === CustomerType.Company;
  }
}
