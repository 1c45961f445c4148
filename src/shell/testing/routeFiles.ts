import { readdirSync } from 'node:fs';

/** Every route by its file, such as "meal/[id]". Layouts have no address of their own. */
export const ROUTE_FILES = readdirSync('src/routes', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.tsx') && !file.endsWith('_layout.tsx'))
  .map((file) => file.replace('.tsx', ''));
