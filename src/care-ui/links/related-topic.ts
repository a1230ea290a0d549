import { LinkModel, LinkTarget } from '@care-core';

/** Gives a function that makes the topics of one card. Their labels stand in the group `texts`, by their names. */
export function topicsOf(texts: string, trackingProductCategory: string, trackingLocation = 'tile-related-topics') {
  return (name: string, trackingLabel: string, url: LinkTarget): LinkModel => ({
    labelKey: `${texts}.${name}`,
    trackingLocation,
    trackingProductCategory,
    trackingLabel,
    url,
  });
}
