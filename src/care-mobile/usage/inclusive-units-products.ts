/** The small-business segment, as the catalogue spells it in each language. */
const business = ['KMU', 'PME', 'PMI', 'SME'];

const sized = (line: string, sizes: string[]) => sizes.map((size) => `${line} ${size}`);

const quadraSizes = ['XS', 'S', 'M', 'L', 'XL', 'basic', 'go', 'swiss', 'europe', 'premium'];
const marvoSizes = ['XS', 'S', 'M', 'L', 'XL'];

/** The plans whose included units are shown as bars. For all others the bill portal has them. */
export const switzerlandInclusiveUnitsProducts: readonly string[] = [
  ...sized('Quadra mobile', quadraSizes),
  ...business.flatMap((segment) => sized(`Quadra mobile ${segment}`, [...quadraSizes, 'XXL'])),
  ...sized('Quadra mobile Plurio', ['XS', 'S', 'M', 'L', 'XL', 'go']),

  ...sized('Marvo Evertas 2.0', marvoSizes),
  ...sized('Marvo Business Evertas 2.0', marvoSizes),
  ...sized('Marvo Plurio Evertas 2.0', ['XS', 'S', 'M']),
  ...sized('Marvo', ['light', 'light plus']),
  ...sized('Marvo Business', ['light', 'light plus']),
  ...sized('Marvo Plurio', ['light', 'light plus']),
  ...sized('Marvo data', marvoSizes),

  'Mobile flat',
  ...sized('Mobile flat', [...business, 'Plurio']),
];

export const isSwitzerlandInclusiveUnitsProduct = (name: string | undefined): boolean =>
  switzerlandInclusiveUnitsProducts.some((product) => product === name);
