/**
 * Writes the list of passwords that are guessed first, in lower case: the leaked ones in @zxcvbn-ts/language-common
 * (MIT) that our other rules would let pass, and favourite words of the country with an ending.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');
const folder = join(root, 'generated/passwords');
const leaked = join(root, 'node_modules/@zxcvbn-ts/language-common/src/passwords.json');
/** As agreed with the operator. */
const length = 6924;

const words = listOf(`
  passwort motdepasse qwertz qwertzuiop yxcvbn willkommen bienvenue benvenuto ichliebedich jetaime tiamo geheim hallo
  bonjour gruezi tarvelo orbivia schokolade chocolat familie famille schatz schatzi doudou loulou chouchou amore amour
  sonne soleil blume tigger sommer herbst fussball schweiz suisse svizzera zuerich zurich basel geneve lausanne luzern
  lugano ticino matterhorn italia thomas andreas stefan markus nicolas sandra monika barbara daniela
`);
const endings = listOf(`
  1 12 123 1234 ! 123! 12345 123456 01 2 7 11 13 07 22 23 69 77 88 99 00 1! 12! . 007 111 321 666 777 21 2026 2025 2024
  2023 2022 2021 2020 2019 2018 2017 2016 2015 2010 2000 1995 1990 1985 1980 1975 1970
`);

const common = new Set([
  'abc123',
  ...(JSON.parse(readFileSync(leaked, 'utf8')) as string[]).filter(wouldPass),
  ...endings.flatMap((ending) => words.map((word) => word + ending)).filter(wouldPass),
]);

mkdirSync(folder, { recursive: true });
writeFileSync(join(folder, 'common-passwords.json'), JSON.stringify([...common].slice(0, length).join(' ')));

function listOf(text: string): string[] {
  return text.trim().split(/\s+/);
}

function wouldPass(password: string): boolean {
  return /^[\w@=+\-*/\\()[\]{}#%&?!.:,;$]{8,32}$/.test(password) && !/^([a-z]+|\d+|[^a-z\d]+)$/.test(password);
}
