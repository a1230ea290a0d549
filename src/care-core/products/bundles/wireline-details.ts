/** What the back end says about a bundle and its parts. Everything may be missing. */
export interface WirelineBundleDetails {
  price?: string | number;
  serviceLevel?: string;
  promotions?: WirelinePromotion[];
}

interface WirelinePromotion {
  title?: string;
  validUntil?: string;
}

export interface WirelineTvDetails {
  channelsText?: string;
  replayText?: string;
  recordingText?: string;
  netflixIncluded?: boolean;
  options?: string[];
  adjustOptionsLink?: string;
  orderNewTvBoxLink?: string;
}

export interface WirelineTelephonyDetails {
  adjustOptionsLink?: string;
}

export interface WirelineInternetDetails {
  downloadSpeed?: string;
  uploadSpeed?: string;
  internetBooster?: {
    showTeaser?: boolean;
    aboUpgradeNeeded?: boolean;
    /** Mbit/s, as a number or as a text that begins with it. */
    maxSpeedWithBooster?: number | string;
    orderLink?: string;
  };
  hasInternetBoosterAbo?: boolean;
  internetBackup?: string;
  quadraKmu?: boolean;
  options?: string[];
  fsecureLink?: string;
  wendrixInternetSecurityLink?: string;
}
