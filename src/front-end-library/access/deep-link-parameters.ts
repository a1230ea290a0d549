/** Names of the query parameters that lead to one card of a page. */
export enum DeepLinkParameters {
  USE_CASE = 'useCase',
  BUNDLE_ASSET_INTEGRATION_ID = 'bundleAssetIntegrationId',
  TARGET_ABO_SKU_CODE = 'targetAboSkuCode',
  VOXILO_ID = 'voxiloId',
}

export enum QueryParameterUseCase {
  Pre2Post = 'pre2post',
}
