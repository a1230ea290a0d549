/** Price, benefits and options of a postpaid line. */
export interface WirelessContractModel {
  /** The id that it was asked for with. */
  assetIntegrationId: string;
  /** For each month. */
  price?: number | string;
  hasSpecialPrice?: boolean;
  benefits?: WirelessBenefit[];
  promotions?: WirelessPromotion[];
  options?: WirelessOption[];
  otherOptions?: WirelessOtherOption[];
  /** The line may be offered the new subscriptions. */
  showQuadraMobileGoPromotion?: boolean;
}

export interface WirelessBenefit {
  /** "N_SIM Only" is the discount for a subscription without a device. */
  title: string;
  /** May carry a minus. */
  price?: string;
}

export interface WirelessPromotion extends WirelessBenefit {
  validUntil?: string;
}

interface WirelessOption {
  title: string;
  /** Its code in the shop. */
  elasticPathId: string;
}

/** A further option, or something that can be done with one: the id tells which. */
export interface WirelessOtherOption {
  id: string;
  title?: string;
  /** It is listed among the active options. */
  countAsOption?: boolean;
  suboptions?: { title: string; price?: number | string }[];
  buttonUrl?: string;
}
