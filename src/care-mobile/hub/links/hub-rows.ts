/** Where the rows of a postpaid line lead. A row without an address is not drawn. */
export interface MobileHubLinksModel {
  subscriptionSubpage?: string;
  optionsSubpage: string;
  currentUsageSubpage?: string;
  mobilePaymentLink?: string;
  voxiloSubpage?: string;
  barringSubpage: string;
}

export interface PrepaidMobileHubLinksModel {
  prepaidInfosSubpage: string;
  prepaidPackagesSubpage: string;
  currentUsageSubpage: string;
  mobilePaymentLink: string;
  voxiloSubpage: string;
  barringSubpage: string;
}

export type HubLinks = Partial<MobileHubLinksModel & PrepaidMobileHubLinksModel>;

/** The rows between the devices and the technical support, from the top. The texts are keys below HUB. */
export const hubRows = [
  {
    target: 'subscriptionSubpage',
    label: 'subscription',
    title: 'SUBSCRIPTION',
    description: 'ADAPT_EXTEND_TERMINATE',
  },
  row('prepaidInfosSubpage', 'prepaid-info', 'PREPAID_INFOS'),
  row('optionsSubpage', 'options-and-packages', 'OPTIONS'),
  row('prepaidPackagesSubpage', 'options-and-packages', 'OPTIONS'),
  row('currentUsageSubpage', 'usage', 'CURRENT_USAGE'),
  row('mobilePaymentLink', 'mobile-payment', 'MOBILE_PAYMENT'),
  row('voxiloSubpage', 'voxilo-and-callforwarding', 'VOXILO_AND_CALL_FORWARDING'),
  row('barringSubpage', 'barring-sets', 'CALL_BARRING'),
] as const;

function row<Group extends string>(target: keyof HubLinks, label: string, group: Group) {
  return { target, label, title: `${group}.TITLE`, description: `${group}.DESCRIPTION` } as const;
}
