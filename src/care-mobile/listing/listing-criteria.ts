import { CountryCode, createPhoneNumberModel, ItemModel, ListingFilterSettings } from '@care-core';

/** The lines that pass the status filters and match the search. Without criteria it is the given list itself. */
export function findMobiles(lines: ItemModel[], { filters, searchInput }: ListingFilterSettings): ItemModel[] {
  const statuses = filters.filter(({ isSelected }) => isSelected).map(({ name }) => name);
  const passed = statuses.length ? lines.filter(({ status }) => statuses.includes(status)) : lines;
  return searchInput ? search(passed, condense(searchInput)) : passed;
}

/** First those that match by their plan, then by their number, then by their label. */
function search(lines: ItemModel[], phrase: string): ItemModel[] {
  const matchingBy = (field: (line: ItemModel) => string | null) =>
    lines.filter((line) => {
      const text = field(line);
      return !!text && condense(text).includes(phrase);
    });

  return [
    ...new Set([
      ...matchingBy(({ description }) => description),
      ...matchingBy(searchableNumber),
      ...matchingBy(({ reference }) => reference),
    ]),
  ];
}

/** As the table shows it: numbers of Liechtenstein with their country code. */
function searchableNumber({ name }: ItemModel): string | null {
  const { countryCode, nationalFormat } = createPhoneNumberModel(name);
  return countryCode === CountryCode.LI ? name : nationalFormat;
}

const condense = (text: string) => text.toLowerCase().replace(/\s/g, '');
