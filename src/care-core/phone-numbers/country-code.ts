/** The two countries that count as domestic. */
export enum CountryCode {
  CH = '+41',
  LI = '+423',
}
