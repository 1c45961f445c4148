import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SCRIPTS = '_expo/static/js/web';

function addressOf(folder: string, scriptName: string): string {
  const file = readdirSync(join(folder, SCRIPTS)).find((name) => name.startsWith(`${scriptName}-`));
  if (!file) throw new Error(`The build has no script "${scriptName}": has Metro changed how it splits the app?`);
  return `/${SCRIPTS}/${file}`;
}

function replaceText(page: string, text: string, replacement: string): string {
  if (!page.includes(text)) throw new Error(`The page has no "${text}": has Expo changed how it writes the page?`);
  return page.replace(text, replacement);
}

/**
 * Metro puts all the code that several screens share into one script, and has the page load it at the start.
 * This takes it off the path to the sign-in screen: `platform/launch/sharedCode` fetches it later, with the texts.
 */
export function deferSharedCode(folder: string): void {
  const file = join(folder, 'index.html');
  const common = addressOf(folder, '__common');
  const texts = addressOf(folder, 'families');
  const page = replaceText(readFileSync(file, 'utf8'), `<script src="${common}" defer></script>`, '');
  writeFileSync(file, replaceText(page, '</head>', `<meta name="shared-code" content="${common} ${texts}" /></head>`));
}
