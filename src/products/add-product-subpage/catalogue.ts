/*
 * Builds the list of further products from a compact table in code. The injecting function
 * collects the URL factories once and returns a function that fills the table for a session
 * context. A helper then expands each row into an item, deriving the text keys from the names in
 * the table and from the counts of bullets and addresses. The texts therefore have to exist under
 * exactly these names.
 */
import { inject } from '@angular/core';
import {
  CustomerUrlFactoryService,
  MailUrlFactoryService,
  MobileUrlFactoryService,
  NuxteraUrlFactoryService,
  PortalUrlFactoryService,
  VoxiloUrlFactoryService,
} from '@care-core';
import { SessionContext } from '@front-end-library';

interface AddProductSection {
  titleKey: string;
  items: AddProductItemModel[];
}

/** The keys of an item and of its links lie below its namespace. */
export interface AddProductItemModel {
  /**
   * Unique within a section, since it ends in the property name of the offer; the page tracks its
   * rows by it.
   */
  keyNamespace: string;
  /**
   * Relative to the namespace, unlike the title key of a section, which is complete.
   */
  titleKey: string;
  descriptionKeys: string[];
  links: AddProductLinkModel[];
}

export interface AddProductLinkModel {
  titleKey: string;
  url: string;
  isOpenInSameWindow: boolean;
}

/** What can be had beside the subscriptions. It is the same for every customer. */
export function injectCatalogue(): (context: SessionContext) => AddProductSection[] {
  // All factories are injected before the function is returned: inject would fail when that
  // function runs later, on a new session context.
  const portal = inject(PortalUrlFactoryService);
  const mobile = inject(MobileUrlFactoryService);
  const mail = inject(MailUrlFactoryService);
  const voxilo = inject(VoxiloUrlFactoryService);
  const nuxtera = inject(NuxteraUrlFactoryService);
  const customer = inject(CustomerUrlFactoryService);

  // Sections and offers appear in the order written here. Only some addresses depend on the
  // context, but the whole list is built anew for each one.
  return (context) => [
    section('ACTIVATE', {
      PREPAID: { bullets: 3, urls: [mobile.getMobileRegistrationUrl(context)], sameWindow: true },
      EMAIL: { bullets: 3, urls: [mail.createMailOverviewUrl()], sameWindow: true },
      VOXILO: { bullets: 2, urls: [voxilo.getVoxiloServiceStartActivationUrl(context)], sameWindow: true },
    }),
    section('HELP', {
      ASSISTANT: { bullets: 2, urls: [portal.createVaVavezirAssistantUrl()] },
      FIXORA: { bullets: 3, urls: [portal.createRoVovaruvUrl()] },
    }),
    section('MORE', {
      ACADEMY: { bullets: 3, urls: [portal.createTarveloAcademyUrl()] },
    }),
    section('BUSINESS', {
      OFFICE365: { bullets: 2, urls: [portal.createOffice365Url(), portal.createOffice365OrderUrl()] },
      HOMEPAGE: { bullets: 3, urls: [portal.createDodurevoRezaUrl(), portal.createDodurevoRezaLoginUrl()] },
      WEBHOSTING: {
        bullets: 2,
        urls: [portal.createHostingUrl(), portal.createHostingOrderUrl(), portal.createHostingLoginUrl()],
      },
      FILVANE: { bullets: 3, urls: [portal.createFilvaneUrl()] },
      ACCESS_CODE: { bullets: 1, urls: [nuxtera.createNxrShopUrl()] },
      MOBILE: { bullets: 3, urls: [mobile.getRegisterBusinessMobileServiceUrl(context)], sameWindow: true },
      ACCOUNT: { bullets: 2, urls: [customer.createRegisterWorkplaceServiceUrl(context)], sameWindow: true },
      DEVICE: { bullets: 0, urls: [mobile.getBringYourOwnDeviceUrl(context)], sameWindow: true },
    }),
  ];
}

interface Offer {
  /**
   * How many BULLET texts the translations hold for the offer. A higher number would show bare
   * keys, a lower one would leave texts out.
   */
  bullets: number;
  /**
   * The order matters: the first address belongs to the text LINK1, the second to LINK2.
   */
  urls: string[];
  /**
   * Applies to every link of the offer; when left out, they open in a new tab.
   */
  sameWindow?: boolean;
}

/**
 * The offer EMAIL in ACTIVATE, with 3 bullets and one address, gets a namespace ending in
 * ACTIVATE.EMAIL, the keys BULLET1 to BULLET3 and the single link LINK1. With 0 bullets the list
 * of descriptions is empty.
 */
function section(name: string, offers: Record<string, Offer>): AddProductSection {
  const namespace = `PRODUCTLISTING.SUBPAGES.ADD_PRODUCT.${name}`;
  return {
    titleKey: `${namespace}.TITLE`,
    items: Object.entries(offers).map(([offer, { bullets, urls, sameWindow = false }]) => ({
      keyNamespace: `${namespace}.${offer}`,
      titleKey: 'TITLE',
      descriptionKeys: Array.from({ length: bullets }, (_, index) => `BULLET${index + 1}`),
      links: urls.map((url, index) => ({ titleKey: `LINK${index + 1}`, url, isOpenInSameWindow: sameWindow })),
    })),
  };
}
