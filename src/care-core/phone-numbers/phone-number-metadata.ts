import { MetadataJson } from 'libphonenumber-js/core';
import everyCountry from 'libphonenumber-js/metadata.min.json';
import domesticNumbers from './domestic-numbers.json';

/**
 * Numbers of every country parse and format; only domestic ones need a type (mobile, voicemail).
 * Types for all countries would double the size, so the two come from the library's metadata.max.json.
 */
export const phoneNumberMetadata: MetadataJson = {
  ...everyCountry,
  countries: { ...everyCountry.countries, ...domesticNumbers },
};
