/** Where the focus was when a key was pressed. */
export type KeySource = 'field' | 'item' | 'page';

/** Steering through a list from its search field, with a browser's keyboard. */
export interface ListKeys {
  /**
   * Reports the plain keys pressed in the field's node, in an item or on the bare page, while no dialog is open,
   * until the returned function is called. The listener answers whether it used the key.
   */
  watch(field: unknown, listener: (key: string, source: KeySource) => boolean): () => void;
  /** Props that mark a view as an item of the list. */
  item?: object;
  /** Scrolls an item's node just into view. */
  reveal(node: unknown): void;
}
