import { Injectable } from '@angular/core';
import { ByteCount, MyVaultoOverview, MyVaultoProduct } from './my-vaulto.service';

type Overview = MyVaultoOverview | undefined;
type Id = string | null;

const units = ['Bytes', 'KB', 'MB', 'GB', 'TB'];

/** Reads the overview. Without a selected id exactly one of the four situations holds. */
@Injectable({ providedIn: 'root' })
export class MyVaultoUtilService {
  isSingleProduct(overview: Overview, selectedProductId?: Id): boolean {
    return !!selectedProductId || (!this.hasMultipleEntities(overview) && overview?.myVaultoProducts?.length === 1);
  }

  isSingleAllowance(overview: Overview, selectedAllowanceId?: Id): boolean {
    return !!selectedAllowanceId || (!this.hasMultipleEntities(overview) && overview?.myVaultoAllowances?.length === 1);
  }

  isOnboarding(overview: Overview): boolean {
    return !!overview && this.sumOfProductsAndAllowances(overview) === 0;
  }

  hasMultipleEntities(overview: Overview, selectedProductId?: Id, selectedAllowanceId?: Id): boolean {
    return !selectedProductId && !selectedAllowanceId && !!overview && this.sumOfProductsAndAllowances(overview) > 1;
  }

  sumOfProductsAndAllowances({ myVaultoProducts, myVaultoAllowances }: MyVaultoOverview): number {
    return (myVaultoProducts?.length ?? 0) + (myVaultoAllowances?.length ?? 0);
  }

  isPairedProduct({ allowanceSubscriptionId }: MyVaultoProduct): boolean {
    return !!allowanceSubscriptionId;
  }

  isLightSubscription({ editionName }: MyVaultoProduct): boolean {
    return /light/i.test(editionName);
  }

  isStandardSubscription({ editionName }: MyVaultoProduct): boolean {
    return /standard/i.test(editionName);
  }

  isProSubscription({ editionName }: MyVaultoProduct): boolean {
    return /pro/i.test(editionName);
  }

  /** The same in every language. Rounding never leads to the next unit. */
  formatBytes(value: ByteCount | undefined): string {
    const bytes = Number(value) || 0;
    const power = Math.max(0, units.filter((_, power) => bytes >= 1024 ** power).length - 1);
    return `${Number((bytes / 1024 ** power).toFixed(1))} ${units[power]}`;
  }
}
