import { IconName } from '@design-system';

/** Each line is a text or its key. */
export interface TileContent {
  title: string;
  subTitle?: string | null;
  description?: string | null;
  /** Why the last tap led nowhere. */
  problem?: string;
  iconClass: IconName;
  productId?: string;
}

/** What a click on the tile tells the analytics. */
export interface TileAnalytics {
  action?: string;
  location?: string;
  category?: string;
  label?: string;
}
