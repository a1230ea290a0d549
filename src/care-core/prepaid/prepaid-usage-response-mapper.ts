/*
 * Flattens the nested usage answer into a sorted list of packages, each with a sorted list of
 * units. What the outer levels know, such as warning, link and country, is copied down to the
 * packages and units, because types and areas do not appear in the result. Missing values become
 * null, stay undefined or turn into the key of a note, depending on the field.
 */
import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { toDate } from '../dates/dates';
import { createPhoneNumberModel } from '../phone-numbers/phone-number';
import {
  FreeunitAreaResponse,
  FreeunitGroupResponse,
  FreeunitResponse,
  PhoneNumberInfo,
  PrepaidFreeunit,
  PrepaidFreeunitGroup,
  PrepaidNumber,
  PrepaidUsageResponse,
} from './prepaid-usage';

/**
 * Handed out as a key, untranslated, unlike the text of a free slot.
 */
export const VALUE_NOT_AVAILABLE_MESSAGE = 'ERROR_MESSAGE.VALUE_CURRENTLY_NOT_AVAILABLE';

@Injectable({ providedIn: 'root' })
export class PrepaidUsageResponseMapper {
  private readonly translate = inject(TranslateService);

  /** The packages, first the one that ends first. Throws when the answer lacks one of its lists. */
  mapPrepaidUsageResponse(response: PrepaidUsageResponse): PrepaidFreeunitGroup[] {
    return response.freeunitTypes
      .flatMap(({ freeunitGroups }) => freeunitGroups.map((group) => this.createGroup(group, response)))
      .sort(byEndDate);
  }

  private createGroup(group: FreeunitGroupResponse, response: PrepaidUsageResponse): PrepaidFreeunitGroup {
    const hasWarning = !!response.warningMessage;
    // Without a warning, a missing value stays missing; with one, it becomes the note. The dates
    // do not go through here, as they must stay a `Date` or null for sorting.
    const orNote = <T>(value: T) => (hasWarning ? orNotAvailable(value) : value);
    return {
      hasWarning,
      riloLink: orNote(response.riloLink),
      title: orNote(group.title),
      renewal: orNote(group.renewal),
      renewalText: orNote(group.renewalText),
      startDate: toDate(group.startDate) ?? null,
      endDate: toDate(group.endDate) ?? null,
      prepaidFreeunits: group.freeunitAreas
        .flatMap((area) => area.freeunits.map((unit) => this.createPrepaidFreeunit(unit, area, response.riloLink)))
        .sort(byTitleKey),
    };
  }

  private createPrepaidFreeunit(
    unit: FreeunitResponse,
    area: FreeunitAreaResponse,
    riloLink?: string,
  ): PrepaidFreeunit {
    const { initialQuantity, phoneNumberInfo } = unit;
    // Nothing left is a quantity too: without it, the bar of what is used up would be full.
    const remainingQuantity = unit.remainingQuantity === 0 ? 0 : orNotAvailable(unit.remainingQuantity);
    // The titles get the note whether or not there is a warning. An initial quantity that is
    // missing, empty or 0 gives no usage.
    return {
      usageTitle: orNotAvailable(unit.usageTitle),
      titleKey: unit.titleKey,
      usage: initialQuantity ? { initialQuantity, remainingQuantity } : null,
      riloLink,
      remainingText: unit.remainingText || null,
      countryTitle: orNotAvailable(area.countryTitle),
      unlimitedTitle: unit.unlimitedTitle || null,
      optionTitle: orNotAvailable(unit.optionTitle),
      unlimited: unit.unlimited,
      numbers: phoneNumberInfo ? this.getPhoneNumbersArray(phoneNumberInfo) : null,
    };
  }

  /**
   * Slots are added only if fewer numbers are listed than included, but their count comes from
   * `used`: with 3 included, 2 used and 2 listed, one slot follows.
   */
  private getPhoneNumbersArray({ numbers = [], included, used }: PhoneNumberInfo): PrepaidNumber[] {
    // Translated at the time of mapping, so a later change of language does not reach it.
    const freeSlot = () => ({ number: this.translate.instant('PHONENUMBER.UNUSED_SLOT') as string, name: '' });
    return [
      ...numbers.map(({ number, name }) => ({
        number: createPhoneNumberModel(number).internationalFormat ?? '',
        name,
      })),
      ...Array.from({ length: numbers.length < included ? included - used : 0 }, freeSlot),
    ];
  }
}

/**
 * Replaces every falsy value, including 0 and the empty text; the text "0" passes.
 */
const orNotAvailable = <T>(value: T) => value || VALUE_NOT_AVAILABLE_MESSAGE;

/**
 * Gives -1, 0 or 1. Two infinite ends compare as 0, where a subtraction would give NaN.
 */
const compare = <T>(a: T, b: T) => Number(a > b) - Number(a < b);

const byTitleKey = (a: PrepaidFreeunit, b: PrepaidFreeunit) => compare(a.titleKey, b.titleKey);

/**
 * A package without an end counts as ending at infinity and so goes last.
 */
const byEndDate = (a: PrepaidFreeunitGroup, b: PrepaidFreeunitGroup) =>
  compare(a.endDate?.getTime() ?? Infinity, b.endDate?.getTime() ?? Infinity);
