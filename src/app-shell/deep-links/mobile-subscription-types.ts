import { ProductType } from '@care-core';
import { DeepLinkUseCase } from '@front-end-library';

const postpaid = [ProductType.MOBILE_VOICE, ProductType.MOBILE_DATA];

const groups: { types: ProductType[]; useCases: string[] }[] = [
  {
    types: postpaid,
    useCases: [
      DeepLinkUseCase.ADD_ADDTIONAL_DEVICE,
      DeepLinkUseCase.MOBILE_MANAGE_TV_FLUX,
      DeepLinkUseCase.MOBILE_RETENTION,
      DeepLinkUseCase.MOBILE_SIMPLE_PAY_TERMINATION,
      DeepLinkUseCase.MOBILE_TEMPORARY_DISCONNECT,
      DeepLinkUseCase.ORDER_MULTI_DEVICE,
      DeepLinkUseCase.VIEW_MOBILE_SUBSCRIPTION_DETAILS,
    ],
  },
  {
    types: [...postpaid, ProductType.MOBILE_PREPAID],
    useCases: [
      DeepLinkUseCase.ABO_CHANGE,
      DeepLinkUseCase.ACTIVATE_CALL_FILTER,
      DeepLinkUseCase.BLOCK_SIM,
      DeepLinkUseCase.CHANGE_MOBILE_OPTION,
      DeepLinkUseCase.CHANGE_MOBILE_SUBSCRIPTION,
      DeepLinkUseCase.CONFIGURATION_CALL_FORWARDING,
      DeepLinkUseCase.MOBILE_MANAGE_ADDITIONAL_PACKAGES,
    ],
  },
  {
    types: [...postpaid, ProductType.MOBILE_PREPAID, ProductType.MOBILE_PREPAID_PPB],
    useCases: [
      DeepLinkUseCase.ACTIVATE_VOXILO,
      DeepLinkUseCase.VIEW_MOBILE_PAYMENT,
      DeepLinkUseCase.VIEW_MOBILE_BARRING,
      DeepLinkUseCase.GET_E_SIM_PROFILE,
      DeepLinkUseCase.ORDER_REPLACMENT_SIM,
      DeepLinkUseCase.VIEW_PUK,
      DeepLinkUseCase.VIEW_MOBILE_DEVICE_INFO,
    ],
  },
];

/** The kinds of mobile lines for which a use case makes sense. */
export function getValidMobileSubscriptionTypesForUseCase(useCase = ''): ProductType[] {
  return groups.find(({ useCases }) => useCases.includes(useCase))?.types ?? [];
}
