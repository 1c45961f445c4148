/*
 * Reads the system's scheme from a media query and overrides it through the `data-theme` attribute
 * of the root element. The query itself ignores the override, so `systemScheme` still tells what
 * the system prefers.
 */
import type { ColorScheme } from './colorScheme.port';

const prefersDark = matchMedia('(prefers-color-scheme: dark)');

/** The browser paints its own bars in the theme colour, which cannot be a variable. */
function tintBrowserBars(): void {
  // The computed style gives the variable's value under the theme that applies at this moment.
  const paper = getComputedStyle(document.documentElement).getPropertyValue('--c-paper');
  for (const meta of document.querySelectorAll('meta[name="theme-color"]')) meta.setAttribute('content', paper);
}

export const colorScheme: ColorScheme = {
  switchable: true,
  systemScheme: () => (prefersDark.matches ? 'dark' : 'light'),
  watchSystemScheme(listener) {
    prefersDark.addEventListener('change', listener);
    return () => prefersDark.removeEventListener('change', listener);
  },
  force(scheme) {
    if (scheme) document.documentElement.dataset.theme = scheme;
    else delete document.documentElement.dataset.theme;
    // Has to follow the change of the attribute, or the bars would get the paper colour of the
    // previous theme.
    tintBrowserBars();
  },
};
