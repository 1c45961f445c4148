/*
 * Passes plain key presses to a list's listener, together with where the focus was. A key pressed
 * anywhere but in the field, an item or the bare page is ignored, and the browser's default action
 * is stopped only when the listener says it used the key.
 */
import type { KeySource, ListKeys } from './listKeys.port';

function isPlain({ defaultPrevented, isComposing, altKey, ctrlKey, metaKey }: KeyboardEvent): boolean {
  return !(defaultPrevented || isComposing || altKey || ctrlKey || metaKey);
}

function sourceOf(target: EventTarget | null, field: unknown): KeySource | null {
  if (target === field) return 'field';
  if (target === document.body) return 'page';
  // Looks upwards too, so focus on something inside an item counts as the item. The attribute is
  // the one that `item` sets through `dataSet`.
  return target instanceof Element && target.closest('[data-list-item]') ? 'item' : null;
}

export const listKeys: ListKeys = {
  watch(field, listener) {
    const report = (event: KeyboardEvent) => {
      const source = sourceOf(event.target, field);
      if (!source || !isPlain(event) || document.querySelector('[aria-modal="true"]')) return;
      if (listener(event.key, source)) event.preventDefault();
    };
    // On the way down, because a text field lets none of its keys bubble.
    window.addEventListener('keydown', report, true);
    return () => window.removeEventListener('keydown', report, true);
  },
  item: { dataSet: { listItem: '' } },
  reveal(node) {
    if (node instanceof Element) node.scrollIntoView({ block: 'nearest' });
  },
};
