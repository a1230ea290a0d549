import { notFound } from './answers.ts';
import { remember } from './state.ts';

/*
 * Customers, their mobile lines and their homes. Lines and homes are counted from 1: "101-23" is line or home 23 of
 * customer 101, and all its ids end in this key. The look-ups return the record itself: what a request writes into it,
 * the next answers show. What only one file tells of a line or home (usage, routers, …) stands in that file.
 */

export interface Customer {
  number: string;
  /** Account number of the first home. Somebody without a home has one too. */
  account: string;
  salutation: string;
  givenName: string;
  familyName: string;
  username: string;
  segment: 'RES' | 'SME';
  address: { street: string; houseNumber: string; zipCode: string; city: string };
  email?: string;
  emailStatus: 'Confirmed' | 'Provisional';
  mobile: string;
  lines: Line[];
  homes: Home[];
}

export interface Line {
  key: string;
  number: string;
  /** The customer's own name for it. */
  reference: string;
  plan: keyof typeof linePlans;
  status: 'Active ' | 'Suspended';
  billingProfile: string;
  /** The phone was bought in instalments. */
  instalment: boolean;
  sims: Sim[];
}

export interface Sim {
  iccid: string;
  imei: string;
  connectivityCfsId: string;
  status: 'active' | 'blocked' | 'pending';
  type: 'SIM' | 'eSIM' | 'eSIM-signio';
  /** The SIM of a further device. */
  flavour: '' | 'MultiDevice' | 'Wearable' | 'Tracker';
  main: boolean;
  device: { brand?: string; model?: string };
}

export interface Home {
  key: string;
  account: string;
  /** The customer's own name for the contract. */
  reference?: string;
  plan: keyof typeof homePlans;
  billingProfile: string;
  street?: string;
  houseNumber?: string;
  /** Stands in place of the street. */
  residence?: string;
  /** Without a city the address is unknown. */
  city?: string;
  /** Technology, Mbit/s down, Mbit/s up. */
  access: [technology: string, down: number, up: number];
  /** As the inventory knows it. */
  accessId?: string;
  internet?: string;
  tv?: string;
  /** A further service of the contract. */
  service?: string;
  numbers: string[];
}

/** Name of the plan: kind of line, code in the shop, francs a month. */
export const linePlans = {
  'Quadra mobile S': { kind: 'Mobile Voice', code: 'QM_S', price: 45 },
  'Quadra mobile M': { kind: 'Mobile Voice', code: 'QM_M', price: 65 },
  'Quadra mobile L': { kind: 'Mobile Voice', code: 'QM_L', price: 80 },
  'Quadra mobile SME M': { kind: 'Mobile Voice', code: 'QM_SME_M', price: 70 },
  'Quadra mobile Plurio S': { kind: 'Mobile Voice', code: 'QM_PLURIO_S', price: 35 },
  'Mobile Classic': { kind: 'Mobile Voice', code: 'CLASSIC', price: 29.5 },
  'Marvo data S': { kind: 'Mobile Data', code: 'MD_S', price: 19 },
  'Quadra mobile prepaid': { kind: 'Mobile Prepaid', code: 'QM_PREPAID', price: 0 },
};

/** Name of the plan: product, code in the shop. */
export const homePlans = {
  'Quadra home S': { productId: 'P-HOME', code: 'QH_S' },
  'Quadra home M': { productId: 'P-HOME', code: 'QH_M' },
  'Quadra home L': { productId: '5-2B7TI', code: 'KUBO_Home' },
  'Quadra home basic': { productId: 'P-HOME', code: 'Basic_Bundle' },
  'Quadra SME office': { productId: '5-2B7WE', code: 'QH_SME' },
};

/** A number without data of its own gets those of customer 100. */
export const customerOf = (number = '') => customer(Object.hasOwn(customers, number) ? number : '100');

export const customerOfAccount = (account = '') =>
  everybody().find((one) => one.account === account || one.homes.some((home) => home.account === account)) ??
  nobodyHas(account);

export const homeOfAccount = (account = '') => homes().find((home) => home.account === account) ?? nobodyHas(account);

/** By phone number in any form, ICCID, IMEI or any id of the line. */
export const lineOf = (text = '') =>
  lines().find(({ key, number, sims }) => {
    const ids = [`MB${key}`, `MI${key}`, `MS${key}`, ...sims.flatMap((sim) => [sim.iccid, sim.imei])];
    return ids.includes(text) || number === plainNumber(text);
  }) ?? nobodyHas(text);

/** By phone number in any form, router or any id of the home and its parts. */
export const homeOf = (text = '') =>
  homes().find(({ key, numbers }) => {
    const ids = ['BI', 'II', 'TI', 'VI', 'V', 'ACC', 'Z', 'A1B2C3$$$RL3$$$SN'].map((kind) => kind + key);
    return ids.includes(text) || numbers.includes(plainNumber(text));
  }) ?? nobodyHas(text);

/** "+41 79 000 00 01" and "079 000 00 01" are 41790000001. */
export const plainNumber = (text: string) => text.replace(/\D/g, '').replace(/^00/, '').replace(/^0/, '41');

const accountNumber = (customer: string, home: number) => `9${customer}${digits(home, 6)}`;

export const billingProfileId = (customer: string, profile: number) => `5${customer}${digits(profile, 5)}`;

export const mobileNumber = (customer: string, line: number) =>
  (customer === '111' ? '423790' : `4179${digits(Number(customer) - 100, 3)}`) + digits(line, 4);

const fixedNumber = (customer: string, home: number, index: number) =>
  `4144${digits(Number(customer) - 100, 3)}${digits(10 * home + index, 4)}`;

const digits = (value: number, length: number) => String(value).padStart(length, '0');

const customer = remember(createCustomer);
const everybody = () => Object.keys(customers).map(customer);
const lines = () => everybody().flatMap((one) => one.lines);
const homes = () => everybody().flatMap((one) => one.homes);

const nobodyHas = (id: string) => notFound(`Nobody has "${id}"`);

type CustomerDifference = Pick<Customer, 'salutation' | 'givenName' | 'familyName' | 'address'> &
  Partial<Omit<Customer, 'lines' | 'homes'>> & {
    lines?: LineDifference[];
    homes?: HomeDifference[];
    /** How many profiles the lines are billed on, in turn. */
    lineProfiles?: number;
  };
type LineDifference = Partial<Omit<Line, 'sims'>> & { sims?: Partial<Sim>[] };
type HomeDifference = Partial<Omit<Home, 'numbers'>> & { numbers?: number; profile?: number };

/** Everybody who can log in, told by what differs from an ordinary customer, line or home. */
const customers: Record<string, CustomerDifference> = {
  /** The everyday household. */
  '100': {
    salutation: 'Ms.',
    givenName: 'Anna',
    familyName: 'Muster',
    address: { street: 'Musterweg', houseNumber: '1', zipCode: '3000', city: 'Musterstadt' },
    lines: [
      { reference: 'Anna', sims: [{}, { flavour: 'MultiDevice', device: { brand: 'Tablet', model: 'T' } }] },
      { reference: 'Ben', plan: 'Quadra mobile S', sims: [{ status: 'blocked' }], instalment: true },
      { reference: 'Tablet', plan: 'Marvo data S', status: 'Suspended' },
      { reference: 'Ferienhandy', plan: 'Quadra mobile prepaid' },
    ],
    homes: [
      {
        street: 'Musterweg',
        houseNumber: '1',
        city: 'Musterstadt',
        plan: 'Quadra home L',
        access: ['VDSL', 80, 15],
        numbers: 2,
      },
      {
        residence: 'Ferienwohnung',
        plan: 'Quadra home S',
        internet: 'Velmaro S',
        tv: undefined,
        access: ['BX', 1000, 1000],
        profile: 2,
      },
    ],
  },

  /** Many lines: the reference says what is special about each. */
  '101': {
    salutation: 'Mr.',
    givenName: 'Beat',
    familyName: 'Beispiel',
    address: { street: 'Beispielgasse', houseNumber: '7', zipCode: '3000', city: 'Musterstadt' },
    emailStatus: 'Provisional',
    lineProfiles: 5,
    lines: [
      { reference: 'Ordinary' },
      { reference: 'Usage nearly gone' },
      { reference: 'Old plan', plan: 'Mobile Classic' },
      { reference: 'Instalment', instalment: true },
      { reference: 'Instalment paid', instalment: true },
      { reference: 'Phone and watch', sims: [{ flavour: 'Wearable', type: 'eSIM', main: false }, { main: true }] },
      { reference: 'No main device', sims: [{ main: false }, { flavour: 'Tracker' }] },
      { reference: 'SIM without device', sims: [{ type: 'eSIM-signio', device: {} }] },
      { reference: 'New SIM waits', sims: [{}, { status: 'pending' }] },
      { reference: 'SIM locked', sims: [{ status: 'blocked' }] },
      { reference: 'SIM order open', sims: [{ device: { brand: 'Samsung', model: 'Galaxy S10 Lite' } }] },
      { reference: 'Paused', status: 'Suspended' },
      { reference: 'Four notices' },
      { reference: 'Barred by operator' },
      { reference: 'Youth protection', plan: 'Quadra mobile Plurio S' },
      { reference: 'All barred' },
      { reference: 'TV Flux' },
      { reference: 'TV Flux possible' },
      { reference: 'New phone possible' },
      { reference: 'Mobile payments' },
      { reference: 'Extended forwarding' },
      { reference: 'Forwarded to a number' },
      { reference: 'No rights' },
      { reference: 'SIM change fails' },
      { reference: 'Transfer blocked' },
      { reference: 'Tablet 1', plan: 'Marvo data S' },
      { reference: 'Tablet 2', plan: 'Marvo data S' },
      { reference: 'Tablet 3', plan: 'Marvo data S' },
      { reference: 'Tablet 4', plan: 'Marvo data S' },
      { reference: 'Tablet 5', plan: 'Marvo data S' },
    ],
  },

  /** Many homes: the residence says what is special about each. */
  '102': {
    salutation: 'Ms.',
    givenName: 'Carla',
    familyName: 'Caduff',
    address: { street: 'Dorfstrasse', houseNumber: '3', zipCode: '7000', city: 'Bergdorf' },
    email: undefined,
    homes: [
      { residence: 'Outage', numbers: 1 },
      { residence: 'Slow line', access: ['VDSL', 40, 10], service: 'Home assistance' },
      { residence: 'New fibre standard', plan: 'Quadra home L', internet: 'Velmaro Top', access: ['BX', 1000, 1000] },
      { residence: 'Booster running', access: ['ADSL', 10, 1] },
      { residence: 'Booster not set up', access: ['ADSL', 10, 1], numbers: 1 },
      { residence: 'Faster plan', plan: 'Quadra home basic', access: ['VDSL', 200, 50], numbers: 1 },
      { residence: 'Old copper line', access: ['ADSL', 10, 1], accessId: undefined },
      { residence: 'Business router' },
      { residence: 'No router', numbers: 3 },
      { city: undefined, internet: undefined, tv: undefined, numbers: 1 },
    ],
  },

  /** Has nothing yet. */
  '103': {
    salutation: 'Mr.',
    givenName: 'Dario',
    familyName: 'Demont',
    address: { street: 'Seestrasse', houseNumber: '12', zipCode: '6000', city: 'Seedorf' },
    emailStatus: 'Provisional',
  },

  /** Has not proved who she is: registration level 24. */
  '104': {
    salutation: 'Ms.',
    givenName: 'Eva',
    familyName: 'Egger',
    address: { street: 'Bachweg', houseNumber: '4', zipCode: '3000', city: 'Musterstadt' },
  },

  /** Prepaid only, in Liechtenstein. */
  '111': {
    salutation: 'Mr.',
    givenName: 'Felix',
    familyName: 'Frick',
    address: { street: 'Schlossweg', houseNumber: '8', zipCode: '9490', city: 'Vaduz' },
    lines: [
      { reference: 'Credit low', plan: 'Quadra mobile prepaid' },
      { reference: 'Credit used up', plan: 'Quadra mobile prepaid' },
      { reference: 'Credit sufficient', plan: 'Quadra mobile prepaid' },
    ],
  },

  /** Exactly one of everything, nothing released. */
  '150': {
    salutation: 'Ms.',
    givenName: 'Gina',
    familyName: 'Gasser',
    address: { street: 'Hauptstrasse', houseNumber: '5', zipCode: '9000', city: 'Neustadt' },
    lines: [
      { reference: 'Gina', plan: 'Quadra mobile S' },
      { reference: 'Tablet', plan: 'Marvo data S' },
    ],
    homes: [{ street: 'Hauptstrasse', houseNumber: '5', city: 'Neustadt', plan: 'Quadra home S', numbers: 1 }],
  },

  /** A company. */
  '200': {
    salutation: '',
    givenName: 'Halder Holzbau AG',
    familyName: '',
    username: 'halder@mail.example',
    segment: 'SME',
    address: { street: 'Werkstrasse', houseNumber: '2', zipCode: '3000', city: 'Musterstadt' },
    lines: [
      { reference: 'Office', plan: 'Quadra mobile SME M' },
      { reference: 'No rights', plan: 'Quadra mobile SME M' },
    ],
    homes: [
      {
        street: 'Werkstrasse',
        houseNumber: '2',
        city: 'Musterstadt',
        plan: 'Quadra SME office',
        tv: undefined,
        numbers: 1,
      },
    ],
  },
};

function createCustomer(number: string): Customer {
  // A copy, so that no change outlives the reset.
  const { lines = [], homes = [], lineProfiles = 1, ...person } = structuredClone(customers[number]);
  const username = `${person.givenName}.${person.familyName}@mail.example`.toLowerCase();
  return {
    number,
    account: accountNumber(number, 1),
    username,
    segment: 'RES',
    email: person.username ?? username,
    emailStatus: 'Confirmed',
    mobile: `+${mobileNumber(number, 1)}`,
    ...person,
    lines: lines.map((line, index) => createLine(number, index + 1, (index % lineProfiles) + 1, line)),
    homes: homes.map((home, index) => createHome(number, index + 1, home)),
  };
}

function createLine(customer: string, n: number, profile: number, { sims = [{}], ...line }: LineDifference): Line {
  const plan = line.plan ?? 'Quadra mobile M';
  const { kind } = linePlans[plan];
  return {
    key: `${customer}-${n}`,
    number: mobileNumber(customer, n),
    reference: '',
    plan,
    status: 'Active ',
    billingProfile: kind === 'Mobile Prepaid' ? '' : billingProfileId(customer, profile),
    instalment: false,
    ...line,
    sims: sims.map((sim, index) => ({
      iccid: `89410000000${customer}${digits(n, 4)}${index + 1}`,
      imei: `35000000${customer}${digits(n, 4)}${index + 1}`,
      connectivityCfsId: `CFS${customer}-${n}-${index + 1}`,
      status: 'active',
      type: 'SIM',
      flavour: '',
      main: index === 0,
      device: kind === 'Mobile Data' ? { brand: 'Tablet', model: 'T' } : { brand: 'Phone', model: 'A' },
      ...sim,
    })),
  };
}

function createHome(customer: string, n: number, { numbers = 0, profile = 1, ...home }: HomeDifference): Home {
  return {
    key: `${customer}-${n}`,
    account: accountNumber(customer, n),
    plan: 'Quadra home M',
    billingProfile: billingProfileId(customer, profile),
    city: 'Bergdorf',
    access: ['VDSL', 100, 40],
    accessId: `ACC${customer}-${n}`,
    internet: 'Velmaro M',
    tv: 'Tarvelo TV M',
    ...home,
    numbers: Array.from({ length: numbers }, (_, index) => fixedNumber(customer, n, index + 1)),
  };
}
