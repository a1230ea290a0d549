/*
 * Types the texts by the German table, imported as a type only.
 */
import { textsOf } from '@front-end-library';
import type table from './de.json';

export const injectTexts = textsOf<typeof table>();
