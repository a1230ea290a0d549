/*
 * Renders one inline SVG in Chromium and saves it as a PNG with a transparent background. The
 * picture is 672 pixels wide and, by its view box, 400 high.
 */
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { getBrowser } from '../e2e/browser.ts';

/* Draws the diver of the empty mail hub: `node scripts/mail-picture.ts`. The picture is checked in. */

const head = 'v-8q0-22 30-26v-10a52 52 0 1 1 56 0v10q30 4 30 26v8';
/**
 * `head` is used twice: closed as the tint and as part of the ground line. It ends 116 to the
 * right of its start, at the same height, so `H300` goes on level at 176.
 */
const diver = `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="-48 0 336 200" fill="none" stroke-width="4" stroke-linecap="round" stroke-linejoin="round">
    <path fill="#d1e6f9" transform="translate(12 -8)" d="M62 176${head}z"/>
    <path stroke="#015" d="M-60 176H62${head}H300"/>
    <g stroke="#1781e3">
      <path fill="#fff" d="M100 64h40a16 16 0 0 1 0 32h-9l-11-10-11 10h-9a16 16 0 0 1 0-32z"/>
      <path d="M120 114h46q20 0 20-20V46"/>
      <path fill="#fff" d="M2 44h44v30H2zl22 17 22-17"/>
    </g>
    <circle cx="196" cy="24" r="8" fill="#ff8b2e"/>
  </svg>`;

const browser = await chromium.launch(await getBrowser());
const page = await browser.newPage();
await page.setContent(`<body style="margin: 0; width: 672px">${diver}</body>`);
const path = join(import.meta.dirname, '../src/assets/care-mail/images/taucher.png');
await page.locator('svg').screenshot({ path, omitBackground: true });
await browser.close();
