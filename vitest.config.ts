import { defineConfig } from 'vitest/config';

// The first test of a page also loads the page's code, which takes its time on a busy machine.
export default defineConfig({ test: { testTimeout: 60_000, hookTimeout: 60_000 } });
