/** Writes what is known of the phone numbers of all countries as one text: it is read only when it is needed. */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');
const folder = join(root, 'generated/phone-numbers');
const metadata = readFileSync(join(root, 'node_modules/libphonenumber-js/metadata.max.json'), 'utf8');

mkdirSync(folder, { recursive: true });
writeFileSync(join(folder, 'metadata.json'), JSON.stringify(metadata));
