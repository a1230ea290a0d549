import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { injectLanguage } from '@care-core';
import { map, Observable } from 'rxjs';

export interface MyVaultoOverview {
  myVaultoProducts?: MyVaultoProduct[] | null;
  myVaultoAllowances?: MyVaultoAllowance[] | null;
}

/** An account of the cloud storage that is linked to the customer. */
export interface MyVaultoProduct {
  myVaultoIdentifier: string;
  /** Set when the account uses the allowance of a subscription. */
  allowanceSubscriptionId?: string;
  editionName: string;
  usedSpaceInBytes?: ByteCount;
  maxSpaceInBytes?: ByteCount;
  pairedSubscriptionName?: string;
  firstName?: string;
  lastName?: string;
  userName?: string;
  email?: string;
}

/** Storage that comes with a subscription, and that no account uses yet. */
export interface MyVaultoAllowance {
  allowanceSubscriptionId: string;
  unpairedSubscriptionName: string;
}

export type MyVaultoEntry = MyVaultoProduct | MyVaultoAllowance;

/** A number, or its decimal text. */
export type ByteCount = number | string | null;

@Injectable({ providedIn: 'root' })
export class MyVaultoService {
  private readonly http = inject(HttpClient);
  private readonly language = injectLanguage();

  getMyVaultoOverview(vcn: string): Observable<MyVaultoOverview> {
    return this.http
      .get<MyVaultoOverview | null>('/qox/rir/myvaulto/v1/overview', this.getConfigOptions(vcn))
      .pipe(map(requireReadable));
  }

  private getConfigOptions(vcn: string) {
    return { params: { vcn, language: this.language() } };
  }
}

function requireReadable(overview: MyVaultoOverview | null): MyVaultoOverview {
  if (!overview || overview.myVaultoProducts?.some(({ editionName }) => !editionName)) {
    throw new Error('The overview of the cloud storage cannot be read');
  }
  return overview;
}
