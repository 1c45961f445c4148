import type { Page } from '@playwright/test';
import { percentile } from '../support/measure';
import { untilIdle } from './content';

export const INTERACTION_LIMIT_MS = 200;
/** A search waits for a pause in the typing, and then answers. */
export const ANSWER_LIMIT_MS = 350;

/** Longer than the search waits, so that every key meets the work for the one before. */
export const BETWEEN_KEYS_MS = 170;

const ROUNDS = 3;

/** The browser reports no event that takes less. */
const SHORTEST_REPORTED_MS = 16;

/** How long each press or key waited for its next frame, by the browser's event timing. */
function watchFrames(page: Page) {
  return page.evaluateHandle((durationThreshold) => {
    const seen = [durationThreshold];
    const options = { type: 'event', durationThreshold };
    new PerformanceObserver((entries) => {
      for (const entry of entries.getEntries()) {
        if ('interactionId' in entry && entry.interactionId) seen.push(entry.duration);
      }
    }).observe(options);
    return seen;
  }, SHORTEST_REPORTED_MS);
}

/** When the last press or key came, and the first frame with the elements that are in view now. */
function watchContent(page: Page, selector: string) {
  return page.evaluateHandle((sought) => {
    const seen = { elements: '', inputAt: 0, changedAt: 0 };
    for (const type of ['pointerup', 'keydown']) {
      addEventListener(type, (event) => Object.assign(seen, { inputAt: event.timeStamp }), { capture: true });
    }
    const idsOf = (found: HTMLElement[]) => found.map((element) => element.dataset.testid).join();
    function isInView(element: HTMLElement) {
      const { top, bottom } = element.getBoundingClientRect();
      return bottom > 0 && top < innerHeight;
    }
    let present = '';
    function look() {
      const changedAt = performance.now();
      const found = Array.from(document.querySelectorAll<HTMLElement>(sought));
      // Measuring them at every change would slow the page.
      if (idsOf(found) === present) return;
      present = idsOf(found);
      const elements = idsOf(found.filter(isInView));
      if (elements !== seen.elements) Object.assign(seen, { elements, changedAt });
    }
    look();
    // Looking at every frame would have the page draw frames that it has no other need of.
    const observer = new MutationObserver(() => requestAnimationFrame(look));
    observer.observe(document, { childList: true, subtree: true });
    return { seen, observer };
  }, selector);
}

/** The longest waits during the steps, in milliseconds. */
export interface Waits {
  /** From any press or key to its next frame. */
  frame: number;
  /** From the last press or key of a step to the content that it asks for. */
  content: number;
}

/** Takes the steps one by one, each of which must change which elements the selector finds. */
export async function longestWaits(page: Page, selector: string, steps: (() => Promise<void>)[]): Promise<Waits> {
  const frames = await watchFrames(page);
  const content = await watchContent(page, selector);
  const waits: number[] = [];
  for (const step of steps) {
    await step();
    await untilIdle(page);
    const { elements, inputAt, changedAt } = await content.evaluate(({ seen }) => seen);
    // It would pass for an instant answer.
    if (!elements || changedAt < inputAt) throw new Error(`The last press or key left ${selector} as it was`);
    waits.push(changedAt - inputAt);
  }
  await content.evaluate(({ observer }) => observer.disconnect());
  return { frame: Math.max(...(await frames.jsonValue())), content: Math.max(...waits) };
}

export function longest(waits: Waits[]): Waits {
  return {
    frame: Math.max(...waits.map(({ frame }) => frame)),
    content: Math.max(...waits.map(({ content }) => content)),
  };
}

/** Measures a few times and takes the middle wait for the content: now and then, a browser stops for work of its own. */
export async function usualWaits(measure: () => Promise<Waits>): Promise<Waits> {
  const rounds: Waits[] = [];
  for (let round = 0; round < ROUNDS; round++) rounds.push(await measure());
  const contents = rounds.map(({ content }) => content);
  return { ...longest(rounds), content: percentile(contents, 50) };
}
