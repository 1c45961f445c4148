import type { ComponentType } from 'react';

export interface ClipPlayerProps {
  address: string;
  label: string;
}

/** A browser sends its cookies with whatever it loads, so it can show private media by their address alone. */
export interface CookieMedia {
  openInTab(address: string): void;
  ClipPlayer: ComponentType<ClipPlayerProps>;
}
