import { PrepaidFreeunitGroup, VALUE_NOT_AVAILABLE_MESSAGE } from '@care-core';
import { injectTexts } from '../texts/texts';

/** Says "currently not available" where the back end left out a text of a package. Call it where signals are read. */
export function injectWordMissingValues(): (prepaidPackage: PrepaidFreeunitGroup) => PrepaidFreeunitGroup {
  const t = injectTexts();
  const inWords = (text = '') => (text === VALUE_NOT_AVAILABLE_MESSAGE ? t(VALUE_NOT_AVAILABLE_MESSAGE) : text);

  return (prepaidPackage) => ({
    ...prepaidPackage,
    title: inWords(prepaidPackage.title),
    renewalText: inWords(prepaidPackage.renewalText),
    prepaidFreeunits: prepaidPackage.prepaidFreeunits.map((unit) => ({
      ...unit,
      usageTitle: inWords(unit.usageTitle),
      countryTitle: inWords(unit.countryTitle),
      optionTitle: inWords(unit.optionTitle),
    })),
  });
}
