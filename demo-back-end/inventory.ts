/*
 * Turns a customer's lines and homes into one list of contracts with their parts. `lineEntry` and
 * `homeEntry` build the regular entries from the plan tables, and `furtherEntries` adds products
 * that are neither. A last pass gives every entry and its direct assets a list of characteristics,
 * into which `furtherCharacteristics` adds special cases by id. The ids are therefore the link
 * between the builders and the tables: a changed prefix in a builder silently loses the
 * characteristics stored under the old id.
 */
import { homePlans, linePlans, type Customer, type Home, type Line } from './customers.ts';
import { day } from './day.ts';

/** A contract or product of the customer; what belongs to it stands in `assets`, in the same shape. */
export interface Entry {
  id: string;
  integrationId: string;
  subscriptionId?: string;
  /**
   * Set on assets, to the id of the entry around them; entries at the top have none.
   */
  parentId?: string;
  uiCategory: string;
  productId?: string;
  name?: string;
  /** "Active " comes with its blank. */
  status?: 'Active ' | 'Suspended';
  /** Phone number of a mobile line, account number of an internet access. */
  assetNumber?: string;
  /**
   * For a mobile line it stands on the asset, for a home on the bundle itself.
   */
  reference?: string;
  billingProfile?: string;
  elasticPathId?: string;
  startDate?: string;
  endDate?: string;
  contractDuration?: string;
  place?: object;
  /**
   * Optional while entries are built; `inventory` fills it in.
   */
  characteristics?: Characteristic[];
  assets?: Entry[];
}

interface Characteristic {
  id: string;
  name: string;
  value: string;
}

/**
 * Lines come first, then homes, then the further entries. The pass copies each entry and its
 * assets before adding to them, so the shared tables below stay as they are. It reaches one level
 * down: assets inside assets would get no characteristics added.
 */
export const inventory = (customer: Customer): Entry[] =>
  [...customer.lines.map(lineEntry), ...customer.homes.map(homeEntry), ...(furtherEntries[customer.number] ?? [])].map(
    (entry) => ({ ...withCharacteristics(entry), assets: (entry.assets ?? []).map(withCharacteristics) }),
  );

/** The app counts on the list, even when it is empty. */
const withCharacteristics = (entry: Entry): Entry => ({
  ...entry,
  characteristics: [...(entry.characteristics ?? []), ...(furtherCharacteristics[entry.id] ?? [])],
});

/**
 * Builds a contract with the number one level down: M100-1 would hold the asset MA100-1, which
 * carries phone number, reference and characteristics. Plan, status and billing profile stay on
 * the contract.
 */
function lineEntry({ key, plan, sims, ...line }: Line): Entry {
  const { kind, code } = linePlans[plan];
  // A SIM without a flavour adds nothing, so the filter comes before the mapping.
  const characteristics: Characteristic[] = sims
    .filter((sim) => sim.flavour)
    .map((sim) => ({ id: `CD${key}`, name: sim.flavour, value: '1' }));
  // One barring stands for the line, however many of its SIMs are blocked.
  if (sims.some((sim) => sim.status === 'blocked')) {
    characteristics.push(barring(`CB${key}-1`, 'BARRING.MOBILE.SIM.LOCKED'));
  }
  // From 365 days ago to 364 days ahead makes 730 days with both ends counted, which fits the 24
  // months. The dates move with today, so the contract stays half way through. For 'Mobile
  // Prepaid' the spread below receives false and adds none of the three.
  const contract = { startDate: day(-365), endDate: day(364), contractDuration: '24' };
  return {
    id: `M${key}`,
    integrationId: `MB${key}`,
    subscriptionId: `MBS${key}`,
    uiCategory: kind,
    name: plan,
    status: line.status,
    billingProfile: line.billingProfile,
    elasticPathId: code,
    ...(kind !== 'Mobile Prepaid' && contract),
    assets: [
      {
        id: `MA${key}`,
        integrationId: `MI${key}`,
        subscriptionId: `MS${key}`,
        parentId: `M${key}`,
        uiCategory: 'Mobile-N',
        assetNumber: line.number,
        reference: line.reference,
        characteristics,
      },
      ...(line.instalment ? [instalment(key)] : []),
    ],
  };
}

/**
 * Hangs on the contract beside the SIM asset, not below it, hence the parent `M` and not `MA`. It
 * carries no status or number of its own.
 */
const instalment = (line: string): Entry => ({
  id: `MP${line}`,
  integrationId: `MPI${line}`,
  parentId: `M${line}`,
  uiCategory: 'Device',
  productId: '5-22QW9',
  name: 'Ratenzahlung',
});

/**
 * Builds a bundle with an asset for each thing the home has: internet, TV, fixed-line numbers and
 * service, in this order. A home with none of them still gives a bundle, with an empty list.
 * `place` stays undefined when no city is known.
 */
function homeEntry({ key, plan, ...home }: Home): Entry {
  const { productId, code } = homePlans[plan];
  const assets: Entry[] = [];
  // Internet is the part whose number is the customer's own account; the others get one made from
  // the key.
  if (home.internet) assets.push(part(key, 'I', 'Internet-N', home.internet, home.account));
  if (home.tv) assets.push(part(key, 'T', 'TV-N', home.tv, `TN${key}`));
  // The numbers share one asset and are told apart as characteristics counted from 1: the second
  // number of 102-6 has the id N102-6-2. An empty list gives no asset at all.
  if (home.numbers.length) {
    const characteristics = home.numbers.map((value, index) => ({ id: `N${key}-${index + 1}`, name: 'Number', value }));
    assets.push({ ...part(key, 'V', 'VoIP-N', 'Festnetz', `VN${key}`), characteristics });
  }
  // The service is named twice, as the asset's name and as its "Flavour".
  if (home.service) {
    const characteristics = [{ id: `CF${key}`, name: 'Flavour', value: home.service }];
    assets.push({ ...part(key, 'A', 'VAS-N', home.service, `AN${key}`), characteristics });
  }
  return {
    id: `B${key}`,
    integrationId: `BI${key}`,
    subscriptionId: `BS${key}`,
    uiCategory: 'Bundle',
    productId,
    name: plan,
    status: 'Active ',
    assetNumber: `BN${key}`,
    reference: home.reference,
    billingProfile: home.billingProfile,
    elasticPathId: code,
    place: home.city ? place(key, home) : undefined,
    assets,
  };
}

/**
 * The letter tells the parts of one home apart: 'V' with 102-6 gives V102-6, VI102-6 and VS102-6
 * below B102-6. Two parts with the same letter would clash, and `furtherCharacteristics` finds its
 * parts by these ids.
 */
const part = (home: string, letter: string, uiCategory: string, name: string, assetNumber: string): Entry => ({
  id: `${letter}${home}`,
  integrationId: `${letter}I${home}`,
  subscriptionId: `${letter}S${home}`,
  parentId: `B${home}`,
  uiCategory,
  name,
  status: 'Active ',
  assetNumber,
});

/**
 * Just the fields that `place` reads, so that an address can be given without a whole home.
 */
type Address = Pick<Home, 'street' | 'houseNumber' | 'residence' | 'city' | 'access' | 'accessId'>;

/**
 * `access` is read by position: technology, download, upload. ['BX', 1000, 1000] gives technology
 * BX with 1000 both ways, in the unit of the home and without conversion.
 */
const place = (key: string, { street, houseNumber, residence, city, access, accessId }: Address) => ({
  type: 'Usage Address',
  address: { street, houseNumber, residenceDescription: residence, city, zorinId: `Z${key}` },
  mainAccessIntId: accessId,
  mainAccessTechnology: access[0],
  mainLineSpeed: { maxDownloadSpeed: access[1], maxUploadSpeed: access[2] },
});

/**
 * The name is the same for each barring; what is barred stands in the value.
 */
const barring = (id: string, value: string): Characteristic => ({ id, name: 'BARRING', value });

/** By the id of the line's or home's part. */
const furtherCharacteristics: Record<string, Characteristic[]> = {
  'I100-2': [barring('CB100-2', 'BARRING.INTERNET.BLOCKED')],
  'MA101-13': [
    barring('CB101-13-1', 'BARRING.GENERIC.BLOCKED.ACCESS'),
    barring('CB101-13-2', 'BLOCKED_ABUSE'),
    barring('CB101-13-3', 'SUSPENDED'),
    barring('CB101-13-4', 'LEGACY'),
  ],
  'V102-6': [barring('CB102-6', 'BARRING.VOIP.IN.OUT.BLOCKED')],
  'I102-9': [{ id: 'CH102-9', name: 'Hide Tile', value: 'true' }],
};

/**
 * Built while the module loads, so it has to stand below `place` and above `furtherEntries`. Two
 * entries of customer 200 share this one object, and `inventory` does not copy it: changing it
 * through one entry would change the other.
 */
const werkstrasse4 = place('200-2', {
  street: 'Werkstrasse',
  houseNumber: '4',
  city: 'Musterstadt',
  access: ['BX', 1000, 1000],
  accessId: 'ACC200-2',
});

/**
 * By customer number; a customer without a key here gets only lines and homes. Nothing is derived
 * for these entries, so ids and `parentId` must be kept in step by hand. Several leave out name,
 * status or number, which shows a reader of the list what may be absent.
 */
const furtherEntries: Record<string, Entry[]> = {
  '100': [
    {
      id: 'AP100-1',
      integrationId: 'API100-1',
      uiCategory: 'AdditionalPhoneNumber',
      assets: [{ id: 'APA100-1', integrationId: 'APAI100-1', parentId: 'AP100-1', uiCategory: 'VoIP-N' }],
    },
    { id: 'IN100-1', integrationId: 'INS100-1', uiCategory: 'Installment', name: 'Phone A 128GB' },
    { id: 'F100-1', integrationId: 'FI100-1', uiCategory: 'Platform', name: 'Fixora' },
    { id: 'L100-1', integrationId: 'LI100-1', uiCategory: 'LEGACY', name: 'Alter Anschluss' },
    {
      id: 'VC100-1',
      integrationId: 'VCI100-1',
      subscriptionId: 'VCS100-1',
      uiCategory: 'Vistacast_OTT',
      name: 'Vistacast',
    },
  ],
  '101': [
    {
      id: 'OS101-1',
      integrationId: 'OSI101-1',
      subscriptionId: 'OSS101-1',
      uiCategory: 'Mail',
      name: 'Orbivia Standalone',
      assetNumber: '9101000001',
    },
    { id: 'IN101-1', integrationId: 'INS101-1', uiCategory: 'Installment', name: 'Phone A 128GB' },
    { id: 'IN101-2', integrationId: 'INS101-2', uiCategory: 'Installment', name: 'Tablet T 64GB' },
    { id: 'IN101-3', integrationId: 'INS101-3', uiCategory: 'Installment' },
    { id: 'F101-1', integrationId: 'FI101-1', uiCategory: 'Platform', name: 'Fixora' },
    { id: 'F101-2', integrationId: 'FI101-2', uiCategory: 'Platform', name: 'Fixora' },
    { id: 'F101-3', integrationId: 'FI101-3', uiCategory: 'Platform', name: 'Fixora' },
  ],
  '150': [{ id: 'IN150-1', integrationId: 'INS150-1', uiCategory: 'Installment', name: 'Phone A 128GB' }],
  '200': [
    {
      id: 'PB200-1',
      integrationId: 'PBI200-1',
      uiCategory: 'PlexoBundleBase',
      name: 'Plexo base',
      place: werkstrasse4,
      assets: [
        {
          id: 'PBN200-1',
          integrationId: 'PBNI200-1',
          parentId: 'PB200-1',
          uiCategory: 'Internet-N',
          name: 'Plexo internet',
          assetNumber: '9200000002',
        },
        {
          id: 'PBT200-1',
          integrationId: 'PBTI200-1',
          parentId: 'PB200-1',
          uiCategory: 'PlexoTrunk',
          name: 'Plexo trunk',
        },
      ],
    },
    {
      id: 'PM200-1',
      integrationId: 'PMI200-1',
      uiCategory: 'PlexoM2M',
      name: 'Plexo machines',
      place: werkstrasse4,
      assets: [
        {
          id: 'PMN200-1',
          integrationId: 'PMNI200-1',
          parentId: 'PM200-1',
          uiCategory: 'Internet-N',
          name: 'Machine internet',
          assetNumber: '9200000003',
        },
      ],
    },
    { id: 'PD200-1', integrationId: 'PDI200-1', uiCategory: 'PlexoBundleTrunkDCS', name: 'Trunk DCS' },
    {
      id: 'PV200-1',
      integrationId: 'PVI200-1',
      uiCategory: 'PlexoBundleTrunkVirtual',
      name: 'Trunk virtual',
      assets: [{ id: 'PVT200-1', integrationId: 'PVTI200-1', parentId: 'PV200-1', uiCategory: 'PlexoTrunk' }],
    },
    { id: 'HU200-1', integrationId: 'HUI200-1', uiCategory: 'HostedUserPackage', name: 'Users' },
    { id: 'NR200-1', integrationId: 'NRI200-1', uiCategory: 'Number Range', name: 'Numbers' },
    { id: 'NB200-1', integrationId: 'NBI200-1', uiCategory: 'BNSBundle', name: 'Business network' },
    { id: 'IT200-1', integrationId: 'ITI200-1', uiCategory: 'ITHosting', name: 'Hosting' },
    { id: 'MK200-1', integrationId: 'MKI200-1', uiCategory: 'Marketplace-N', name: 'Office apps' },
    { id: 'MK200-2', integrationId: 'MKI200-2', uiCategory: 'Marketplace-N', name: 'Backup' },
    { id: 'PX200-1', integrationId: 'PXI200-1', uiCategory: 'PBX', name: 'Switchboard' },
  ],
};
