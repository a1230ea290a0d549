import commonPasswords from '../../../generated/passwords/common-passwords.json';

/** What is guessed first, in lower case. */
export const PASSWORD_BLACKLIST: readonly string[] = commonPasswords.split(' ');
