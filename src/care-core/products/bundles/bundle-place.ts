/*
 * Reads location, access and line data from a bundle and settles what stands in when parts are
 * missing. Address and city count only when the place is a usage address; access id and line data
 * are read from a place of any type.
 */
import { InventoryEntry } from '../inventory';
import { ProductType } from '../product-type';
import { BundleAdditionalParameters } from './bundle.model';

/** Text key that stands for the city of a bundle without a usage address. */
export const UNKNOWN_CITY = 'PRODUCTLISTING.UNKNOWN_ACCESS_ADDRESS';

export function getAddress(bundle: InventoryEntry): string {
  const { street, houseNumber, residenceDescription } = getUsageAddress(bundle) ?? {};
  // Without a street the house number is ignored and the description of the residence is used, if
  // there is one.
  if (!street) return residenceDescription ?? '';
  return houseNumber ? `${street} ${houseNumber}` : street;
}

/**
 * An empty city also becomes undefined, so that a fallback with ?? works for callers.
 */
export const getCity = (bundle: InventoryEntry) => getUsageAddress(bundle)?.city || undefined;

export const getMainAccessId = (bundle: InventoryEntry) => bundle.place?.mainAccessIntId ?? '';

export function getBundleAdditionalParameters({
  place,
  assets,
  elasticPathId,
}: InventoryEntry): BundleAdditionalParameters | undefined {
  const assetNumber = assets.find(({ uiCategory }) => uiCategory === ProductType.INTERNET)?.assetNumber ?? '';
  // One of the two is enough: with only an internet number the result holds that number and null
  // in every other field.
  if (!place && !assetNumber) return undefined;

  const { mainLineSpeed, mainBondingSpeed } = place ?? {};
  return {
    mainAccessTechnology: place?.mainAccessTechnology ?? null,
    zorinId: place?.address?.zorinId ?? null,
    mainLineSpeed: mainLineSpeed
      ? { downloadSpeed: mainLineSpeed.maxDownloadSpeed, uploadSpeed: mainLineSpeed.maxUploadSpeed }
      : null,
    mainBondingSpeed: mainBondingSpeed
      ? { downloadSpeed: mainBondingSpeed.bondingDownloadSpeed, uploadSpeed: mainBondingSpeed.bondingUploadSpeed }
      : null,
    assetNumber,
    skuCode: place ? elasticPathId : null,
  };
}

const getUsageAddress = ({ place }: InventoryEntry) => (place?.type === 'Usage Address' ? place.address : undefined);
