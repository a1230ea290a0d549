import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { CustomerSegment } from '@front-end-library';
import { TranslateService } from '@ngx-translate/core';
import { map, Observable, of } from 'rxjs';
import { UserModel } from '../user/user.model';
import { CustomerAddress, CustomerModel, CustomerProfileModel, CustomerType } from './customer.model';

/** Asks for the customers that the user may act for. */
@Injectable({ providedIn: 'root' })
export class CustomerProfileService {
  private readonly http = inject(HttpClient);
  private readonly translate = inject(TranslateService);

  getCustomerProfile(user: UserModel): Observable<CustomerProfileModel> {
    if (!user.isRegLevelAbove24) return of(buildProfileFromUser(user));
    const { representsOwnerVcn, permittedObjects } = user;
    return this.http
      .post<CustomersAnswer>('/qox/rir/customers/v2', { representsOwnerVcn, permittedObjects })
      .pipe(map((answer) => this.mapAnswer(answer, user)));
  }

  private mapAnswer(answer: CustomersAnswer, user: UserModel): CustomerProfileModel {
    const account = chooseAccount(answer, user.representsOwnerVcn);
    const customers = (account.customerDetails ?? []).map((detail) => this.mapCustomer(detail, account, user.bavn));
    // Every page waits for a customer, and nearly every request for their segment and type.
    if (!customers.length || !account.segment || !account.type) throw new Error('The answer names no customer');
    return new CustomerProfileModel(answer.scenario, account.segment, account.type, customers.sort(byCityAndStreet));
  }

  private mapCustomer(detail: CustomerDetail, account: Account, bavn: string | undefined): CustomerModel {
    const identification = detail.individualIdentification;
    return {
      vcn: detail.vcn,
      bavn,
      integrationId: detail.integrationId,
      parentVcn: account.vcn,
      isHeadquarter: detail.isHeadquarter,
      companyIndex: detail.companyIndex,
      salutation: detail.salutation,
      title: detail.titleText,
      fullName: detail.fullName,
      givenName: detail.name,
      familyName: detail.familyName,
      email: detail.email,
      emailStatus: detail.emailStatus,
      phoneNumber: detail.mobile,
      fixnetPhoneNumber: detail.fixnet,
      address: this.mapAddress(detail),
      birthDate: detail.birthDate,
      nationality: detail.nationalityText,
      preferredLanguage: detail.preferredLanguage,
      subType: detail.subType,
      subSegment: account.subSegment,
      comment: account.comment,
      blockedForPurchases: account.blockedForPurchases,
      individualIdentification: {
        type: identification?.typeTranslated,
        permitType: identification?.permitType,
        identificationId: identification?.identificationId,
        idAvailable: identification?.idAvailable,
        expirationDate: identification?.expirationDate,
        documentRef: identification?.documentRef,
      },
    };
  }

  private mapAddress({ address, isHeadquarter }: CustomerDetail): CustomerAddress {
    const city = address?.city ?? '';
    return {
      zorinId: address?.zorinId ?? '',
      street: address?.street ?? '',
      postCode: address?.zipCode ?? '',
      city,
      locationCity: isHeadquarter ? `${city} (${this.translate.instant('WELCOME.ORGANIZATION.HEADQUARTER')})` : city,
      houseNumber: address?.houseNumber ?? '',
      houseName: address?.houseName ?? '',
    };
  }
}

interface CustomersAnswer {
  scenario: string;
  customers?: Account[];
}

interface Account {
  vcn: string;
  segment: CustomerSegment;
  type: string;
  subSegment?: string;
  comment?: string;
  blockedForPurchases?: boolean;
  customerDetails?: CustomerDetail[];
}

interface CustomerDetail {
  vcn?: string;
  integrationId?: string;
  isHeadquarter?: boolean;
  companyIndex?: unknown;
  salutation?: string;
  titleText?: string;
  fullName?: string;
  name?: string;
  familyName?: string;
  email?: string;
  emailStatus?: string;
  mobile?: string;
  fixnet?: string;
  address?: {
    zorinId?: string;
    street?: string;
    zipCode?: string;
    city?: string;
    houseNumber?: string;
    houseName?: string;
  };
  birthDate?: string;
  nationalityText?: string;
  preferredLanguage?: string;
  subType?: string;
  individualIdentification?: {
    typeTranslated?: string;
    permitType?: string;
    identificationId?: string;
    idAvailable?: boolean;
    expirationDate?: string;
    documentRef?: string;
  };
}

function chooseAccount({ scenario, customers = [] }: CustomersAnswer, ownerVcn: string | undefined): Account {
  const candidates =
    scenario === 'MORE_THAN_ONE_CMA_RES_PERSON' ? customers.filter(({ vcn }) => vcn === ownerVcn) : customers;
  if (candidates.length !== 1) throw new Error('Customer type not supported!');
  return candidates[0];
}

function byCityAndStreet({ address: a }: CustomerModel, { address: b }: CustomerModel): number {
  return a.city.localeCompare(b.city) || a.street.localeCompare(b.street);
}

/** At a low registration level the back end tells nothing about the customer. */
function buildProfileFromUser(user: UserModel): CustomerProfileModel {
  const customer: CustomerModel = {
    bavn: user.bavn,
    fullName: [user.firstName, user.lastName].filter(Boolean).join(' '),
    givenName: user.firstName,
    familyName: user.lastName,
    email: user.email,
    address: {
      street: user.address?.streetName ?? '',
      postCode: user.address?.zipCode ?? '',
      city: user.address?.city ?? '',
      locationCity: '',
      houseNumber: user.address?.houseNo ?? '',
      houseName: user.address?.houseName ?? '',
    },
    blockedForPurchases: false,
  };
  const segment = user.customerSegment ?? CustomerSegment.RES;
  return new CustomerProfileModel('ONE_CMA_RES_PERSON', segment, CustomerType.Person, [customer]);
}
