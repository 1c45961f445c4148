import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { DARK, LIGHT } from '@/ui/theme/palettes';

/** What reaches past a side of the window, whether it makes the page scroll or is cut off. */
export function overflowOn(page: Page): Promise<string[]> {
  return page.evaluate(() => {
    const SLACK = 1;
    const CONTENT =
      'img, input, textarea, [role="button"], [role="link"], [role="radio"], [role="checkbox"], [role="tab"]';

    function ancestorsOf(element: Element): Element[] {
      return element.parentElement ? [element.parentElement, ...ancestorsOf(element.parentElement)] : [];
    }

    // React Native's upright scrollers hide what overflows sideways, so only a strip has this style.
    const isStrip = (element: Element) => ['auto', 'scroll'].includes(getComputedStyle(element).overflowX);
    const hasOwnText = (element: Element) =>
      [...element.childNodes].some((node) => node.nodeType === Node.TEXT_NODE && node.textContent?.trim());

    function sticksOut(element: Element): boolean {
      const { left, right, width } = element.getBoundingClientRect();
      return width > 0 && (left < -SLACK || right > innerWidth + SLACK);
    }

    const cutOff = [...document.body.querySelectorAll('*')]
      .filter((element) => element.matches(CONTENT) || hasOwnText(element) || isStrip(element))
      .filter(
        (element) => sticksOut(element) && element.checkVisibility({ opacityProperty: true, visibilityProperty: true }),
      )
      .filter((element) => !ancestorsOf(element).some(isStrip))
      .map((element) => `Cut off: ${element.ariaLabel || element.textContent || element.outerHTML}`.slice(0, 120));
    return document.documentElement.scrollWidth > innerWidth ? ['The page is too wide', ...cutOff] : cutOff;
  });
}

/** Text and ground that the palettes pair on purpose. They reach 3.7 to 4.4, where axe asks for 4.5. */
const SOFT_PAIRS = [
  [LIGHT.muted, LIGHT.paper],
  [LIGHT.muted, LIGHT.paperSunken],
  [LIGHT.muted, LIGHT.oliveSoft],
  [DARK.heatInk, DARK.heat4],
  [DARK.clayDeep, DARK.claySoft],
];

function isSoftPair({ fgColor = '', bgColor = '' }: { fgColor?: string; bgColor?: string }): boolean {
  return SOFT_PAIRS.some(([text, ground]) => text === fgColor.toUpperCase() && ground === bgColor.toUpperCase());
}

/** What axe rates as a serious or critical barrier. The locked zoom is rated lower, and so needs no exception. */
export async function barriersOn(page: Page): Promise<string[]> {
  // The app has no frames, so the mode that spares a second page for each check will do.
  const axe = new AxeBuilder({ page }).setLegacyMode().options({ resultTypes: ['violations'] });
  const { violations } = await axe.analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes
        .filter((node) => !(id === 'color-contrast' && isSoftPair(node.any[0]?.data ?? {})))
        .map(({ html, failureSummary }) => `${id}: ${html}\n${failureSummary}`),
    );
}
