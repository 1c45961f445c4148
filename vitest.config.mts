import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: {
    alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) },
    // The way Metro prefers `name.web.ts` in a browser, tests prefer a port's `name.fake.ts`.
    extensions: ['.fake.ts', '.ts', '.tsx', '.mts', '.mjs', '.js', '.json'],
  },
  test: {
    include: ['{src,service,simulation,scripts}/**/*.test.ts'],
    exclude: ['**/*.android.test.*'],
    env: { TZ: 'Europe/Athens' },
    silent: 'passed-only',
    restoreMocks: true,
    unstubGlobals: true,
    testTimeout: 30_000,
    hookTimeout: 60_000,
  },
});
