import { LIGHT } from '../theme/palettes';

/** A camera's screens are dark in either scheme. */
export const cameraColors = {
  black: '#000000',
  text: LIGHT.white,
  muted: LIGHT.captureMuted,
  /** Behind whatever lies over the picture. */
  shade: 'rgba(0, 0, 0, 0.45)',
  /** A control's ground, seen against the picture and the dark alike. */
  control: 'rgba(70, 70, 70, 0.55)',
} as const;
