import { computed, inject, Signal } from '@angular/core';
import { injectWithVcn, ItemModel, PrepaidFreeunitGroup, VALUE_NOT_AVAILABLE_MESSAGE } from '@care-core';
import { cardWalk } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { PrepaidUsageStoreService } from './prepaid-usage-store.service';

/** The list is missing while the packages load, and when they cannot be loaded. */
export function packagesOf(line: Signal<ItemModel | undefined>) {
  const withVcn = injectWithVcn();
  const usage = inject(PrepaidUsageStoreService);
  const wordMissingValues = injectWordMissingValues();

  const walk = cardWalk({
    subject: () => line()?.bundleIntegrationId,
    load: (id, again) => withVcn((vcn) => usage.checkAndLoadPrepaidUsage(vcn, id, again)),
  });
  return { walk, list: computed(() => walk.content()?.map(wordMissingValues)) };
}

/** Says "currently not available" where the back end left out a text of a package. Call it where signals are read. */
export function injectWordMissingValues(): (prepaidPackage: PrepaidFreeunitGroup) => PrepaidFreeunitGroup {
  const t = injectTexts();
  const inWords = (text = '', ifMissing = t(VALUE_NOT_AVAILABLE_MESSAGE)) =>
    text === VALUE_NOT_AVAILABLE_MESSAGE ? ifMissing : text;

  return (prepaidPackage) => ({
    ...prepaidPackage,
    title: inWords(prepaidPackage.title),
    renewalText: inWords(prepaidPackage.renewalText, t('ERROR_MESSAGE.PERIOD_CURRENTLY_NOT_AVAILABLE')),
    prepaidFreeunits: prepaidPackage.prepaidFreeunits.map((unit) => ({
      ...unit,
      usageTitle: inWords(unit.usageTitle),
      countryTitle: inWords(unit.countryTitle),
      optionTitle: inWords(unit.optionTitle),
    })),
  });
}
