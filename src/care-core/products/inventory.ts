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

export interface InventoryPlace {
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

/** An entry as the back end sends it: anything may be missing. */
export type InventoryAnswerEntry = Partial<Record<(typeof entryTexts)[number], unknown>> & {
  characteristics?: Partial<Record<keyof Characteristic, unknown>>[] | null;
  place?: InventoryPlace | null;
  assets?: InventoryAnswerEntry[] | null;
};

export function readInventory(answer: InventoryAnswerEntry[]): InventoryEntry[] {
  return answer.map((entry) => ({
    ...readTexts(entry, entryTexts),
    characteristics: (entry.characteristics ?? []).map((record) => readTexts(record, characteristicTexts)),
    place: entry.place ?? undefined,
    assets: readInventory(entry.assets ?? []),
  }));
}

export function ofCategory(entries: InventoryEntry[], ...categories: string[]): InventoryEntry[] {
  return entries.filter(({ uiCategory }) => categories.includes(uiCategory));
}

function readTexts<Field extends string>(
  record: Partial<Record<Field, unknown>>,
  fields: readonly Field[],
): Record<Field, string> {
  return Object.fromEntries(fields.map((field) => [field, String(record[field] ?? '')])) as Record<Field, string>;
}
