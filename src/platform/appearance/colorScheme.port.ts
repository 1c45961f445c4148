export type Scheme = 'light' | 'dark';

export interface ColorScheme {
  /** Whether colours are CSS variables that change with the scheme. If not, the app is always light. */
  switchable: boolean;
  systemScheme(): Scheme | null;
  /** Reports each change of the system's scheme until the returned function is called. */
  watchSystemScheme(listener: () => void): () => void;
  /** Overrides the system's scheme; `null` follows it again. */
  force(scheme: Scheme | null): void;
}
