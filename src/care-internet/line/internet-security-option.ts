/*
 * Tells whether a line's options include Internet Security; absent options count as no.
 */
import { WirelineInternetDetails } from '@care-core';

export const INTERNET_SECURITY_OPTION = 'Internet Security';

export const hasInternetSecurity = ({ options }: WirelineInternetDetails) =>
  !!options?.includes(INTERNET_SECURITY_OPTION);
