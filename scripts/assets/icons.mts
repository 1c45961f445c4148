// Remakes every PNG icon from assets/icon.svg: `npm run icons`.
import { readFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { findChromium } from '../support/chromium';

/** Style rules over the drawing, one for each shape that a system asks for. */
const SHAPES = {
  square: '',
  rounded: 'svg { border-radius: 22% }',
  // A launcher may crop to any shape, so the mark keeps to the part that is always shown.
  maskable: '#mark { scale: 0.86 }',
  foreground: '#ground { display: none } #mark { scale: 0.64 }',
  // Android crops the splash icon to a circle.
  disc: 'svg { border-radius: 50%; scale: 0.8 } #mark { scale: 0.9 }',
};

const ICONS: { path: string; size: number; shape: keyof typeof SHAPES }[] = [
  { path: 'assets/icon.png', size: 1024, shape: 'square' },
  { path: 'assets/adaptive-icon.png', size: 1024, shape: 'foreground' },
  { path: 'assets/splash-icon.png', size: 800, shape: 'disc' },
  { path: 'assets/favicon.png', size: 64, shape: 'rounded' },
  { path: 'public/icons/apple-touch-icon.png', size: 180, shape: 'square' },
  { path: 'public/icons/icon-192.png', size: 192, shape: 'rounded' },
  { path: 'public/icons/icon-512.png', size: 512, shape: 'rounded' },
  { path: 'public/icons/maskable-512.png', size: 512, shape: 'maskable' },
];

const FRAME = 'body { margin: 0 } svg { display: block } #mark { transform-origin: center }';

const drawing = readFileSync('assets/icon.svg', 'utf8');
const browser = await chromium.launch({ executablePath: findChromium() });
try {
  const page = await browser.newPage();
  for (const { path, size, shape } of ICONS) {
    await page.setViewportSize({ width: size, height: size });
    await page.setContent(`<style>${FRAME} ${SHAPES[shape]}</style>${drawing}`);
    await page.screenshot({ path, omitBackground: true });
  }
} finally {
  await browser.close();
}
