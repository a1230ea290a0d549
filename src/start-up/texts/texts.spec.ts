/// <reference types="vite/types/importMeta.d.ts" />
import { TestBed } from '@angular/core/testing';
import { environment } from '@app-shell';
import { availableLanguages } from '@care-core';
import { TranslateService, TranslationObject } from '@ngx-translate/core';
import { loadTexts, provideTexts } from './texts';

const tables = import.meta.glob<TranslationObject>('/src/**/texts/*.json', { eager: true, import: 'default' });
const sources = import.meta.glob<string>(['/src/**/*.{ts,html}', '!/src/**/*.{spec,d}.ts'], {
  eager: true,
  import: 'default',
  query: '?raw',
});

const folders = [...new Set(Object.keys(tables).map((path) => path.slice(0, path.lastIndexOf('/'))))];

/** Names the new holder of a contract, but not in Italian. */
const ownPlaceholders = [
  'PROFILE.PERMISSIONS.CONTRACT_TRANSFER.SUBSCRIPTION_TAKE_OVER_CONFIRMATION_OVERVIEW.SUB_DESCRIPTION',
];

/** No screen asks for it. */
const onlyInFrench = ['VOXILO.GREETINGS.TEXT'];

describe('texts', () => {
  it.each(folders)('in %s have the same keys and placeholders in every language', (folder) => {
    const [german, ...others] = availableLanguages.map((language) =>
      placeholders(tables[`${folder}/${language}.json`]),
    );
    others.forEach((other) => expect(other).toEqual(german));
  });

  it.each(availableLanguages)('of every folder are loaded in %s', async (language) => {
    const loaded = new Set(keysOf(await loadTexts(language)));
    const forgotten = folders.filter((folder) =>
      keysOf(tables[`${folder}/${language}.json`]).some((key) => !loaded.has(key)),
    );
    expect(forgotten).toEqual([]);
  });

  it('lead to the sites that the app was built with, and break no "e-mail" in the midst of a sentence', async () => {
    const translate = TestBed.configureTestingModule({ providers: [provideTexts()] }).inject(TranslateService);
    translate.setTranslation('en', await loadTexts('en'));
    translate.use('en');
    const texts = translate.instant(keysOf(await loadTexts('en')));
    const { webSite, community, findora, helpora } = environment.sites;

    expect(texts).toMatchObject({
      'BOOSTER_RECOMMENDATION.MORE_INFORMATION': `${webSite}/en/residential/internet/internet-booster.html`,
      'HELP_SUBPAGE.RELATED_TOPICS.COMMUNITY.URL': `${community}/t5/Email/bd-p/Email_en`,
      'TELEPHONY_HUB.SUBPAGES.CALL_BARRING_SUBPAGE.COMMERCIAL_BLOCKING.URL': `${findora}/en/private-listing`,
      'MAIL.ADD_MAIL.NEW_MAIL.NEW_ACCOUNT.URL': `${webSite}/en/residential/plans-rates/quadra-home/internet/e-mail.html`,
      'MAIL.ADD_MAIL.NEW_MAIL.LABEL': 'Your new e-mail address',
      'MAIL.ADD_MAIL.NEW_MAIL.MAIL_TAKEN_ERROR': 'This e-\u2060mail address already exists.',
      'PROFILE.ADDRESSES.OWN_ADDRESS.AGENT_INFO': expect.stringContaining(
        `>${helpora}/Web/web-checklist/cl_umzug<`,
      ) as string,
    });
  });

  it('exist for every key that the app asks for', async () => {
    const keys = keysOf(await loadTexts('de'));
    const hasText = ({ key, isOpen }: AskedKey) =>
      keys.some((known) => known === key || known.startsWith(isOpen ? key : `${key}.`));
    const missing = Object.entries(sources).flatMap(([path, source]) =>
      askedKeys(source, new Set(keys.map((key) => key.split('.')[0])))
        .filter((asked) => !hasText(asked))
        .map(({ key }) => `${path}: ${key}`),
    );
    expect(missing).toEqual([]);
  });
});

interface AskedKey {
  key: string;
  /** The rest is added at run time. */
  isOpen: boolean;
}

/**
 * What is translated on the spot, and every text in quotes that begins like a key: 'STATUS.ACTIVE', `STATUS.${…}`.
 * Names of properties ask for nothing, and what stands in t(…) is checked by the compiler.
 */
function askedKeys(source: string, namespaces: Set<string>): AskedKey[] {
  const quoted = source
    .replace(/\bt\((?:[^()]|\((?:[^()]|\([^()]*\))*\))*\)/g, '')
    .matchAll(/(['"`])([A-Z][A-Z\d_]*(?:\.[A-Z\d_]*)*)(\1(?!:)(\s*\|\s*translate\b)?|\$\{)/g);
  return [...quoted]
    .map(([, , key, end, pipe]) => ({ key, isOpen: end === '${' || /[._]$/.test(key), isTranslated: !!pipe }))
    .filter(({ key, isTranslated }) => isTranslated || (key.includes('.') && namespaces.has(key.split('.')[0])));
}

function placeholders(table: TranslationObject | undefined): Record<string, string[]> {
  return Object.fromEntries(
    textsOf(table)
      .filter(([key]) => !onlyInFrench.includes(key))
      .map(([key, text]) => [key, ownPlaceholders.includes(key) ? [] : placeholdersOf(text)]),
  );
}

const placeholdersOf = (text: string) => [...text.matchAll(/{{\s*(\w+)\s*}}/g)].map(([, name]) => name).sort();

const keysOf = (table: TranslationObject | undefined) => textsOf(table).map(([key]) => key);

function textsOf(table: TranslationObject = {}, path = ''): [string, string][] {
  return Object.entries(table).flatMap(([name, value]): [string, string][] =>
    typeof value === 'string' ? [[path + name, value]] : textsOf(value as TranslationObject, `${path}${name}.`),
  );
}
