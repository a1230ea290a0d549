import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** The browser's own digest would need https, which the app's pages do not always have. */
export const getSha256ofString = (text: string) => bytesToHex(sha256(utf8ToBytes(text)));
