const entryTexts = [
  'id',
  'integrationId',
  'subscriptionId',
  'parentId',
  'uiCategory',
  'productId',
  'name',
  'status',
  'assetNumber',
  'billingProfile',
  'startDate',
  'endDate',
  'contractDuration',
  'reference',
  'elasticPathId',
] as const;

const characteristicTexts = ['id', 'name', 'value'] as const;

export type Characteristic = Record<(typeof characteristicTexts)[number], string>;

interface InventoryPlace {
  /** Only a "Usage Address" is where the customer uses the products. */
  type?: string;
  address?: {
    street?: string;
    houseNumber?: string;
    residenceDescription?: string;
    city?: string;
    zorinId?: string;
  };
  mainAccessIntId?: string;
  mainAccessTechnology?: string;
  mainLineSpeed?: { maxDownloadSpeed?: number; maxUploadSpeed?: number };
  mainBondingSpeed?: { bondingDownloadSpeed?: number; bondingUploadSpeed?: number };
}

/** A subscription, bundle or product of the customer; its assets have the same shape. Missing texts are empty. */
export interface InventoryEntry extends Record<(typeof entryTexts)[number], string> {
  characteristics: Characteristic[];
  place?: InventoryPlace;
  assets: InventoryEntry[];
}

/** The inventory as the back end sends it: anything may be missing. */
export type InventoryAnswer = (InventoryAnswerEntry | null)[];

type InventoryAnswerEntry = Partial<Record<(typeof entryTexts)[number], unknown>> & {
  characteristics?: (Partial<Record<keyof Characteristic, unknown>> | null)[] | null;
  place?: InventoryPlace | null;
  assets?: InventoryAnswer | null;
};

/** Throws when the answer is no list. What is broken inside counts as missing, so that it hides no other product. */
export function readInventory(answer: InventoryAnswer): InventoryEntry[] {
  return answer
    .filter((entry) => !!entry)
    .map((entry) => ({
      ...readTexts(entry, entryTexts),
      characteristics: listOrEmpty(entry.characteristics)
        .filter((record) => !!record)
        .map((record) => readTexts(record, characteristicTexts)),
      place: entry.place ?? undefined,
      assets: readInventory(listOrEmpty(entry.assets)),
    }));
}

export function ofCategory(entries: InventoryEntry[], ...categories: string[]): InventoryEntry[] {
  return entries.filter(({ uiCategory }) => categories.includes(uiCategory));
}

const listOrEmpty = <T>(list: T[] | null | undefined): T[] => (Array.isArray(list) ? list : []);

function readTexts<Field extends string>(
  record: Partial<Record<Field, unknown>>,
  fields: readonly Field[],
): Record<Field, string> {
  return Object.fromEntries(fields.map((field) => [field, String(record[field] ?? '')])) as Record<Field, string>;
}
