/*
 * Reads the customer's mailboxes from the back end and turns them into either one tile or a list
 * of details. Both ways share one path: take the current customer, request the list if there is an
 * account number, check the answer, then apply the changes written by `forgetVoxilo`. A failed
 * reading reaches the caller of the tile as an error, but the caller of the detail as null.
 */
import { inject, Injectable } from '@angular/core';
import { answerKey, backEndAddress, SessionContext, Written } from '@front-end-library';
import { catchError, forkJoin, map, Observable, of, switchMap, take } from 'rxjs';
import { CustomerStoreService } from '../customer/customer-store.service';
import { injectSharedGet } from '../http/shared-get';
import { toApiNumberIfValid } from '../phone-numbers/phone-number';
import { VoxiloUrlFactoryService } from '../urls/portals/voxilo-url-factory.service';
import { ItemModel } from './item.model';
import { createSimpleItemModel, describeCount } from './product-item';
import { ProductType } from './product-type';
import { VoxiloDetailItem, VoxiloTypeKey } from './voxilo-detail-item';

interface VoxiloServicesAnswer {
  data?: { voxiloes?: VoxiloAnswer[] }[];
}

interface VoxiloAnswer {
  /** As it is shown. */
  phoneNumber: string;
  /**
   * When missing, the mailbox counts as basic and costs 0.
   */
  isPro?: boolean;
  /** The number of the line, percent-encoded. */
  id: string;
}

/**
 * Forgetting and reading must use the same key, or a written change would not reach the answers.
 */
const VOXILOES = answerKey<VoxiloAnswer[]>('voxiloes');

/** The customer's voice mailboxes, which the product inventory does not know. */
@Injectable({ providedIn: 'root' })
export class VoxiloTileService {
  private readonly get = injectSharedGet();
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly voxiloUrls = inject(VoxiloUrlFactoryService);
  private readonly written = inject(Written);

  /** One tile for all mailboxes, none without any. */
  getVoxiloTile(context: SessionContext): Observable<ItemModel | undefined> {
    return this.getVoxiloes(context).pipe(map((voxiloes) => this.createTile(voxiloes, context)));
  }

  /** Gives null when the mailboxes could not be read. */
  getVoxiloDetail(context: SessionContext, maximumAge?: number): Observable<VoxiloDetailItem[] | null> {
    // The hash code is loaded only when details are asked for. A failed import ends in null just
    // as a failed request or an unreadable id does.
    return forkJoin([this.getVoxiloes(context, maximumAge), import('./sha-256')]).pipe(
      map(([voxiloes, { getSha256ofString }]) => voxiloes.map((voxilo) => createVoxiloItem(voxilo, getSha256ofString))),
      catchError(() => of(null)),
    );
  }

  /** Call it when the back end has taken a mailbox out of the customer's account: it may go on listing it for a while. */
  forgetVoxilo(number: string): void {
    // Compares in API form: 41790000002 matches the id %2B41790000002, whereas a number with
    // spaces or a plus would remove nothing.
    this.written.add(VOXILOES, (voxiloes: VoxiloAnswer[]) => voxiloes.filter((voxilo) => numberOf(voxilo) !== number));
  }

  private getVoxiloes(context: SessionContext, maximumAge?: number): Observable<VoxiloAnswer[]> {
    // `forkJoin` in the detail emits only once its sources complete, so the customer is taken once
    // instead of being followed.
    return this.customerStoreService.selectCustomer().pipe(
      take(1),
      switchMap(({ bavn }) => (bavn ? this.requestVoxiloes(context, maximumAge) : of([]))),
    );
  }

  private requestVoxiloes(context: SessionContext, maximumAge?: number): Observable<VoxiloAnswer[]> {
    // The answer is checked before the written changes are applied, so one without a list throws
    // and is not taken for a list that lacks the forgotten mailbox.
    return this.get<VoxiloServicesAnswer>(
      backEndAddress`/voxilo/${context}/app/rest/customers/s_id/users/*/services/voxiloes?experienceFilter=enduser`,
      maximumAge,
    ).pipe(map((answer) => this.written.over(VOXILOES, readVoxiloes(answer))));
  }

  private createTile(voxiloes: VoxiloAnswer[], context: SessionContext): ItemModel | undefined {
    if (!voxiloes.length) return undefined;
    const details = { id: 'stackedVoxilo', link: this.voxiloUrls.getVoxiloServiceUrl(context) };
    // A single mailbox shows its own number and type; two show the trademark name and "(2)". The
    // id stays the same in both cases.
    if (voxiloes.length === 1) {
      const [voxilo] = voxiloes;
      return createSimpleItemModel(ProductType.VOXILO, voxilo.phoneNumber, {
        ...details,
        description: getTypeKey(voxilo),
      });
    }
    return createSimpleItemModel(ProductType.VOXILO_STACKED, 'VOXILO.TRADEMARK_NAME', {
      ...details,
      description: describeCount(voxiloes.length),
    });
  }
}

/**
 * Missing or empty `data` means no mailboxes, but a first entry without `voxiloes` is an error.
 * Entries after the first are not read.
 */
function readVoxiloes({ data }: VoxiloServicesAnswer): VoxiloAnswer[] {
  const services = data?.at(0);
  if (!services) return [];
  if (!services.voxiloes) throw new Error('The answer names no voice mailboxes');
  return services.voxiloes;
}

/**
 * Decoding comes first, as %2B has to become a plus before the number is converted. A malformed
 * percent sequence throws.
 */
const numberOf = ({ id }: VoxiloAnswer) => toApiNumberIfValid(decodeURIComponent(id));

/**
 * Takes the hash function as a parameter because its module is loaded only on demand.
 */
function createVoxiloItem(voxilo: VoxiloAnswer, hash: (number: string) => string): VoxiloDetailItem {
  const number = numberOf(voxilo);
  return {
    msisdn: { number, hash: hash(number) },
    type: getTypeKey(voxilo),
    cost: voxilo.isPro ? 5 : 0,
    category: ProductType.VOXILO,
  };
}

const getTypeKey = ({ isPro }: VoxiloAnswer): VoxiloTypeKey => (isPro ? 'VOXILO.TYPE.PRO' : 'VOXILO.TYPE.BASIC');
