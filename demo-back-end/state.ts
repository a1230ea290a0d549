const stores: Map<string, unknown>[] = [];

/** One record per key, made on first use and kept until the reset. */
export function remember<T>(create: (key: string) => T): (key: string) => T {
  const records = new Map<string, T>();
  stores.push(records);
  return (key) => {
    const record = records.get(key) ?? create(key);
    records.set(key, record);
    return record;
  };
}

export const forgetEverything = () => stores.forEach((records) => records.clear());
