import eslint from '@eslint/js';
import angular from 'angular-eslint';
import boundaries from 'eslint-plugin-boundaries';
import { defineConfig, globalIgnores } from 'eslint/config';
import tseslint from 'typescript-eslint';

const features = [
  'care-activities',
  'care-internet',
  'care-mail',
  'care-mobile',
  'care-profile',
  'care-telephony',
  'care-tv',
  'care-voice-mailbox',
];
const rootPages = ['home', 'products'];

/** Who may use whom, from the ground up. Everybody may use the design system and the folders below. */
const layers = [
  ['front-end-library'],
  ['care-core'],
  ['care-ui'],
  ['app-shell'],
  features,
  rootPages,
  ['gallery'],
  ['start-up'],
];

const policies = layers.map((layer, level) => ({
  from: { element: { types: layer } },
  allow: {
    to: { element: { types: ['design-system', ...layers.slice(0, level).flat()] }, file: { categories: 'public' } },
  },
}));

/** The only way between features: a line forwards its calls to the voice mailbox. */
policies.push({
  from: { element: { types: ['care-mobile', 'care-telephony'] } },
  allow: { to: { element: { type: 'care-voice-mailbox' }, file: { categories: 'public' } } },
});

/** Each folder owns its texts and its pages; start-up puts them together and loads each when it is needed. */
policies.push({ from: { element: { type: 'start-up' } }, allow: { to: { file: { categories: ['texts', 'page'] } } } });

/** One wrong import puts a page, and all that it needs, in front of the first tile. */
const message = 'A page is loaded on first use: by loadChildren or loadComponent.';
const pageRoutes = { regex: '\\.routes$', importNames: ['default'], message };
const otherPages = [
  { regex: '^\\./.+/.+\\.component$', message },
  { regex: '^@care-', importNamePattern: 'Component$', message },
];

export default defineConfig(
  globalIgnores(['dist', 'generated', '.angular', '.stencil', 'src/design-system/web-components/components.d.ts']),
  {
    files: ['**/*.{js,ts,tsx}'],
    extends: [eslint.configs.recommended, tseslint.configs.recommended, tseslint.configs.stylistic],
    rules: {
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
      'id-denylist': ['error', 'CUSTOM_ELEMENTS_SCHEMA', 'NO_ERRORS_SCHEMA'], // the compiler must know each element
    },
  },
  {
    files: ['**/*.tsx'],
    rules: { '@typescript-eslint/no-unused-vars': ['error', { varsIgnorePattern: '^(h|Fragment)$' }] },
  },
  {
    files: ['{bench,demo-back-end,e2e,scripts,src}/**/*.{ts,tsx}'],
    languageOptions: {
      parserOptions: { project: ['tsconfig.check.json', 'tsconfig.stencil.json', 'demo-back-end/tsconfig.json'] },
    },
    rules: {
      '@typescript-eslint/no-floating-promises': [
        'error',
        { allowForKnownSafeCalls: [{ from: 'package', package: 'node:test', name: 'test' }] },
      ],
      '@typescript-eslint/no-misused-promises': 'error',
    },
  },
  {
    files: ['src/**/*.ts'],
    extends: [angular.configs.tsRecommended],
    processor: angular.processInlineTemplates,
    plugins: { boundaries },
    settings: {
      'import/resolver': { typescript: { project: 'tsconfig.json' } },
      'boundaries/files': [
        { pattern: 'src/*/{index,testing}.ts', category: 'public' },
        { pattern: 'src/**/texts/*.json', category: 'texts' },
        { pattern: 'src/**/*.routes.ts', category: 'page' },
      ],
      'boundaries/elements': [...layers.flat(), 'design-system'].map((type) => ({ type, pattern: `src/${type}` })),
    },
    rules: {
      'boundaries/dependencies': ['error', { default: 'disallow', policies }],
      '@angular-eslint/component-selector': [
        'error',
        [
          { type: 'element', prefix: ['care', 'kiv', 'qox', 'lib'], style: 'kebab-case' },
          { type: 'attribute', prefix: ['care', 'kiv'], style: 'camelCase' },
        ],
      ],
      '@angular-eslint/directive-selector': 'off',
      '@angular-eslint/no-output-on-prefix': 'off',
    },
  },
  {
    files: ['src/**/*.ts'],
    ignores: ['**/*.spec.ts'],
    rules: {
      'no-restricted-imports': ['error', { patterns: [pageRoutes] }],
      'no-restricted-syntax': [
        'error',
        {
          selector: 'ImportExpression[source.value=/^@(app-shell|care-|front-end-library)/]',
          message: 'Load a file by its relative path: an alias brings all that its folder exports.',
        },
      ],
    },
  },
  {
    files: rootPages.map((folder) => `src/${folder}/${folder}.routes.ts`),
    rules: { 'no-restricted-imports': ['error', { patterns: [pageRoutes, ...otherPages] }] },
  },
  {
    files: ['src/*/index.ts'],
    rules: {
      'no-restricted-imports': 'off',
      'no-restricted-syntax': [
        'error',
        {
          selector: 'Program > :not(ExportAllDeclaration[exported=null])',
          message:
            'Only "export *": with anything else, the bundler puts all that the folder exports into the first load.',
        },
      ],
    },
  },
  {
    files: ['src/**/*.html'],
    extends: [angular.configs.templateRecommended, angular.configs.templateAccessibility],
    // A menu row draws its own words.
    rules: { '@angular-eslint/template/elements-content': ['error', { allowList: ['kivMenuRow'] }] },
  },
  {
    files: ['demo-phone/**/*.js'],
    languageOptions: {
      globals: {
        btoa: 'readonly',
        CustomEvent: 'readonly',
        document: 'readonly',
        Event: 'readonly',
        fetch: 'readonly',
        localStorage: 'readonly',
        location: 'readonly',
        sessionStorage: 'readonly',
        setTimeout: 'readonly',
        window: 'readonly',
      },
    },
  },
);
