import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap, provideRouter } from '@angular/router';
import {
  CareTrackingService,
  CustomerModel,
  ProductType,
  VoxiloDetailItem,
  VoxiloTileService,
  WhitelistStoreService,
} from '@care-core';
import { logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { CustomerSegment, LocationRef, SessionChannel, WindowRef } from '@front-end-library';
import { provideCardSurroundings } from '@front-end-library/testing';
import { map, of, Subject, take } from 'rxjs';
import { provideGreetingStore } from './greetings/greeting.store';
import { VoxiloModel, VoxiloType } from './mailboxes/voxilo.model';
import { provideVoxiloStore } from './mailboxes/voxilo.store';
import { provideMessagesStore } from './messages/messages.store';
import texts from './texts/en.json';

export const proVoxilo: VoxiloModel = {
  msisdn: { phoneNumber: '41790000001', phoneNumberHash: 'a1' },
  cost: 5,
  type: VoxiloType.PRO,
};
export const basicVoxilo: VoxiloModel = {
  msisdn: { phoneNumber: '41790000002', phoneNumberHash: 'b2' },
  cost: 0,
  type: VoxiloType.BASIC,
};

interface Visitor {
  /** Unless given, the customer has the number 100. */
  customer?: Partial<CustomerModel>;
  isAgent?: boolean;
  isSme?: boolean;
  isWhitelisted?: boolean;
  providers?: unknown[];
}

/** The stores of a customer who is logged in, English texts, and a back end that the test answers for. */
export function setUpVoiceMailbox({
  customer = { vcn: '100' },
  isAgent,
  isSme,
  isWhitelisted,
  providers = [],
}: Visitor = {}) {
  const listRequests: Subject<VoxiloDetailItem[] | null>[] = [];
  const forgotten: string[] = [];
  const openedUrls: string[] = [];

  function getVoxiloDetail() {
    const request = new Subject<VoxiloDetailItem[] | null>();
    listRequests.push(request);
    return request.pipe(
      take(1),
      map((items) => items && items.filter(({ msisdn }) => !forgotten.includes(msisdn.number))),
    );
  }

  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(texts),
      provideRouter([]),
      provideVoxiloStore(),
      provideGreetingStore(),
      provideMessagesStore(),
      {
        provide: VoxiloTileService,
        useValue: { getVoxiloDetail, forgetVoxilo: (number: string) => forgotten.push(number) },
      },
      { provide: WhitelistStoreService, useValue: { isVavavezirWhitelistedAgent: () => of(!!isWhitelisted) } },
      { provide: WindowRef, useValue: { nativeWindow: window, secureOpen: (url: string) => openedUrls.push(url) } },
      { provide: LocationRef, useValue: { nativeLocation: new URL('https://site.example/vavavezir') } },
      providers,
    ],
  });

  logIn(
    customer,
    { sessionChannel: isAgent ? SessionChannel.VEKO : SessionChannel.SELFCARE },
    { segment: isSme ? CustomerSegment.SME : CustomerSegment.RES },
  );

  return {
    listRequests,
    openedUrls,
    /** Answers a request for the list, the newest unless another is named. Null is a failure. */
    answerList: (voxiloes: VoxiloModel[] | null, index = -1) =>
      listRequests.at(index)?.next(voxiloes && voxiloes.map(toDetailItem)),
    /** The one open request for this path of a mailbox. */
    request: (path: string, { msisdn } = proVoxilo) =>
      TestBed.inject(HttpTestingController).expectOne(`/qox/rir/voxilo/v1/${msisdn.phoneNumber}/${path}`),
  };
}

/** What a page of this mailbox finds around it. */
export const providePageOf = ({ msisdn }: VoxiloModel) => [
  { provide: ActivatedRoute, useValue: { paramMap: of(convertToParamMap({ hash: msisdn.phoneNumberHash })) } },
  { provide: CareTrackingService, useValue: { trackPage: () => undefined } },
];

const toDetailItem = ({ msisdn, cost, type }: VoxiloModel): VoxiloDetailItem => ({
  msisdn: { number: msisdn.phoneNumber, hash: msisdn.phoneNumberHash },
  cost,
  type,
  category: ProductType.VOXILO,
});
