import { MetadataJson, parsePhoneNumberWithError, PhoneNumber } from 'libphonenumber-js/core';
import metadataText from '../../../generated/phone-numbers/metadata.json';
import { required } from '../http/required';
import { CountryCode } from './country-code';

/** The operator's access number to the voice mailboxes of lines in Liechtenstein. */
const CENTRAL_VOXILO_NUMBER_FL = '+4237901234';
export const CENTRAL_VOXILO_NUMBER_FL_FORMATTED = '+423 790 12 34';

interface PhoneNumberFormats<Text> {
  /** With its plus. */
  countryCode: Text;
  e164Format: Text;
  internationalFormat: Text;
  nationalFormat: Text;
  nationalFormatWithoutLeadingZero: Text;
  nationalFormatWithoutSpace: Text;
  /** E.164 without the plus: the form that the back end speaks. */
  apiFormat: Text;
  /** The line's voice mailbox, as E.164. */
  voxiloPhoneNumber: Text;
}

interface ValidPhoneNumber extends PhoneNumberFormats<string> {
  isValid: true;
  isValidEmpty: false;
  isVoxilo: boolean;
  isSwissNumber: boolean;
  isMobileNumber: boolean;
}

interface NoPhoneNumber extends PhoneNumberFormats<null> {
  isValid: false;
  /** Nothing was entered, and nothing had to be. */
  isValidEmpty: boolean;
  isVoxilo: false;
  isSwissNumber: false;
  isMobileNumber: false;
}

export type PhoneNumberModel = ValidPhoneNumber | NoPhoneNumber;

/** Reads a number with its country code, the plus may be missing. Any other text gives an invalid model. */
export function createPhoneNumberModel(text: string | null | undefined): PhoneNumberModel {
  const phoneNumber = tryToParse(text ?? '');
  if (!phoneNumber?.isValid()) return noPhoneNumber;

  const countryCode = `+${phoneNumber.countryCallingCode}`;
  const internationalFormat = phoneNumber.formatInternational();
  const nationalFormat = phoneNumber.formatNational();
  const type = phoneNumber.getType();
  return {
    isValid: true,
    isValidEmpty: false,
    isVoxilo: type === 'VOICEMAIL' || phoneNumber.number === CENTRAL_VOXILO_NUMBER_FL,
    isSwissNumber: countryCode === CountryCode.CH,
    isMobileNumber: type === 'MOBILE',
    countryCode,
    e164Format: phoneNumber.number,
    internationalFormat,
    nationalFormat,
    nationalFormatWithoutLeadingZero: internationalFormat.slice(internationalFormat.indexOf(' ') + 1),
    nationalFormatWithoutSpace: nationalFormat.replace(/\s/g, ''),
    apiFormat: withoutPlus(phoneNumber),
    voxiloPhoneNumber: createVoxiloNumber(phoneNumber),
  };
}

export function createPhoneNumberModelFromApi(apiFormat: string): PhoneNumberModel {
  return createPhoneNumberModel(`+${apiFormat}`);
}

/** A number that was typed with its own country code needs no other. */
export function createPhoneNumberFromCountryCodeAndNationalNumber(
  countryCode: string,
  nationalNumber: string,
): PhoneNumberModel {
  const typed = withPlus(nationalNumber);
  return createPhoneNumberModel(typed.startsWith('+') ? typed : withPlus(countryCode) + typed);
}

/** For who dials "0041". */
const withPlus = (typed: string) => typed.replace(/\s/g, '').replace(/^00/, '+');

/** The value of an optional field while it is empty. */
export function createPhoneNumberModelValidEmpty(): PhoneNumberModel {
  return { ...noPhoneNumber, isValidEmpty: true };
}

/** Domestic numbers as one dials them at home, others with their country code. Has no caller. */
export function getFormatDependingOnCountry(phoneNumber: PhoneNumberModel): string | null {
  const isDomestic = phoneNumber.countryCode === CountryCode.CH || phoneNumber.countryCode === CountryCode.LI;
  return isDomestic ? phoneNumber.nationalFormat : phoneNumber.internationalFormat;
}

/** The API form of a line's number. For a text that is no valid number it throws, so that nothing is sent. */
export function toApiNumber(text: string): string {
  return required(createPhoneNumberModel(text).apiFormat, 'The line has no valid phone number');
}

/** The same, but any other text passes as it is. */
export function toApiNumberIfValid(text: string): string {
  return createPhoneNumberModel(text).apiFormat ?? text;
}

/** The API form of whatever somebody typed, be it a number or not. */
export function getApiFormatRelaxed(text: string): string {
  // The zero of "+41 (0)79 …" is not dialled.
  const dialled = text.replace(/(\d\s*)\(0\)/, '$1');
  return dialled.replace(/\D/g, '').replace(/^0(?=[1-9]\d)/, '41');
}

/** The API form of a number that is known to be one; any other text throws. */
export function getE164WithoutLeadingPlus(text: string): string {
  return withoutPlus(parse(text));
}

const noPhoneNumber: NoPhoneNumber = {
  isValid: false,
  isValidEmpty: false,
  isVoxilo: false,
  isSwissNumber: false,
  isMobileNumber: false,
  countryCode: null,
  e164Format: null,
  internationalFormat: null,
  nationalFormat: null,
  nationalFormatWithoutLeadingZero: null,
  nationalFormatWithoutSpace: null,
  apiFormat: null,
  voxiloPhoneNumber: null,
};

function tryToParse(text: string): PhoneNumber | undefined {
  try {
    return parse(text);
  } catch {
    return undefined;
  }
}

function parse(text: string): PhoneNumber {
  const typed = text.trim();
  const number = typed.includes('+') ? typed : `+${typed}`;
  return parsePhoneNumberWithError(number, { extract: false }, getMetadata());
}

let metadata: MetadataJson | undefined;

/** Read with the first number: a page without any does without. */
function getMetadata(): MetadataJson {
  return (metadata ??= JSON.parse(metadataText) as MetadataJson);
}

const withoutPlus = (phoneNumber: PhoneNumber) => phoneNumber.number.slice(1);

function createVoxiloNumber({ countryCallingCode, nationalNumber }: PhoneNumber): string {
  switch (`+${countryCallingCode}`) {
    case CountryCode.CH:
      return `${CountryCode.CH}860${nationalNumber}`;
    case CountryCode.LI:
      return CENTRAL_VOXILO_NUMBER_FL;
    default:
      return `+${countryCallingCode}69${nationalNumber}`;
  }
}
