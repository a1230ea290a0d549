/** For the `load` of a card: without a customer number it fails at once, and nothing is sent. */
export function requireVcn(vcn: string | null | undefined): string {
  if (!vcn) throw new Error('The customer has no vcn');
  return vcn;
}
