/*
 * Plays a clip in the browser's own audio element and opens media in a new tab, each from nothing
 * but its address.
 */
import { createElement } from 'react';
import type { ClipPlayerProps, CookieMedia } from './cookieMedia.port';
import { openOutside } from './openOutside';

function ClipPlayer({ address, label }: ClipPlayerProps) {
  return createElement('audio', { src: address, controls: true, 'aria-label': label, style: { maxWidth: '100%' } });
}

export const cookieMedia: CookieMedia | null = { openInTab: openOutside, ClipPlayer };
