import { LabelMultiValuePair, LabelValuePair } from '@care-core';

/** A labelled value as the back end sends it: in the customer's language, and either half may be missing. */
export type WirePair = Partial<LabelValuePair>;

export type WireListPair = Partial<LabelMultiValuePair>;
