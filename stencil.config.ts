import { rmSync } from 'node:fs';
import type { Config } from '@stencil/core';
import { sass } from '@stencil/sass';
import { elementDirectives } from './scripts/element-directives.ts';

const srcDir = 'src/design-system/web-components';
const isWatching = process.argv.includes('--watch');

// The elements would be checked against the types that an earlier state of them has left.
if (!isWatching) rmSync(`${srcDir}/components.d.ts`, { force: true });

export const config: Config = {
  namespace: 'vyn',
  srcDir,
  tsconfig: 'tsconfig.stencil.json',
  cacheDir: '.stencil',
  sourceMap: false,
  plugins: [sass()],
  globalScript: 'src/design-system/web-components/foundation/start.ts',
  bundles: [
    { components: ['vyn-flip', 'vyn-animation', 'vyn-loading-spinner'] },
    { components: ['vyn-button', 'vyn-input', 'vyn-text-truncate'] },
    { components: ['vyn-input-item', 'vyn-select-option'] },
    { components: ['vyn-select', 'vyn-select-optgroup'] },
  ],
  rollupConfig: { inputOptions: { external: [/^flatpickr/] } }, // the app bundles the one copy that all date fields share
  // A chunk that is imported only to be fetched early would be dropped by the app's build, with a warning.
  rollupPlugins: {
    after: [
      { name: 'no-hoisting', outputOptions: (options: object) => ({ ...options, hoistTransitiveImports: false }) },
    ],
  },
  invisiblePrehydration: false, // the global style sheet hides what must not flash
  outputTargets: [
    {
      type: 'dist',
      dir: 'generated/web-components',
      esmLoaderPath: 'loader',
      collectionDir: null,
      empty: !isWatching,
    },
    elementDirectives,
  ],
};
