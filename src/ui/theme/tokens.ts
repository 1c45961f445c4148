import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colorScheme } from '@/platform/appearance/colorScheme';
import { typography } from '@/platform/appearance/typography';
import { asCssVariables } from './cssVariables';
import { LIGHT, type Palette } from './palettes';

/** In a browser each of these is a CSS variable: never parse one or append an alpha to it. Use opacity. */
export const colors: Palette = colorScheme.switchable ? asCssVariables(LIGHT) : LIGHT;

/** For a colour that suits only the light palette: where there is a dark one too, a role takes its place. */
export function themed(lightOnly: string, role: string): string {
  return colorScheme.switchable ? role : lightOnly;
}

/** The unfilled part of a bar or a ring. In the dark, sunken paper hardly shows on a card. */
export const TRACK_COLOR = themed(colors.paperSunken, colors.line);

/** What dims the page behind a dialog or a drawer. */
export const VEIL_COLOR = themed('rgba(22, 32, 22, 0.55)', colors.overlay);

export const space = { xxs: 4, xs: 8, sm: 12, md: 18, lg: 28, xl: 40, xxl: 56, xxxl: 80 } as const;

export const radius = { xs: 8, sm: 14, md: 22, lg: 30, xl: 40, pill: 999 } as const;

export const layout = {
  maxWidth: 1320,
  column: 640,
  detail: 920,
  /** The window width from which the wide layout applies. */
  desktop: 900,
  /** The window width from which a window no longer counts as a phone's. */
  phone: 600,
  sidebar: 248,
  readable: 620,
} as const;

export const fonts = {
  display: typography.fontFamily('Fraunces', 'serif'),
  sans: typography.fontFamily('Source Sans 3', 'sans-serif'),
} as const;

/** The weights that both platforms have fonts for. */
export const weights = { regular: '400', semibold: '600', bold: '700' } as const;

type Weight = keyof typeof weights;

/** The text face in ink, for what `type` has no style for: `{ ...sans(14, 'semibold'), color: colors.muted }`. */
export function sans(fontSize: number, weight: Weight = 'regular') {
  return { fontFamily: fonts.sans, fontSize, fontWeight: weights[weight], color: colors.ink };
}

/** The display face in ink, for headings and large figures. */
export function serif(fontSize: number, weight: Exclude<Weight, 'regular'> = 'semibold') {
  return { ...sans(fontSize, weight), fontFamily: fonts.display };
}

export const tabular = { fontVariant: ['tabular-nums'] } satisfies TextStyle;

export const type = {
  kicker: { ...sans(12, 'bold'), letterSpacing: 1.6, color: colors.oliveMid },
  numeral: { ...serif(61), ...tabular, letterSpacing: -2, lineHeight: 63 },
  display: { ...serif(44), letterSpacing: -1.2, lineHeight: 48 },
  title: { ...serif(33), letterSpacing: -0.7, lineHeight: 39 },
  headline: { ...serif(23), letterSpacing: -0.3, lineHeight: 29 },
  section: { ...sans(13, 'bold'), letterSpacing: 1.2, color: colors.oliveMid },
  body: { ...sans(17), lineHeight: 27, color: colors.inkSoft },
  muted: { ...sans(15), lineHeight: 23, color: colors.muted },
  label: { ...sans(14, 'semibold'), letterSpacing: 0.2, color: colors.inkSoft },
} satisfies Record<string, TextStyle>;

function shadow(offsetY: number, blur: number, color: string) {
  return { boxShadow: `0px ${offsetY}px ${blur}px ${color}` };
}

export const shadows = {
  card: shadow(6, 16, themed('rgba(44, 36, 22, 0.08)', colors.shadow)),
  lift: shadow(14, 26, themed('rgba(44, 36, 22, 0.14)', colors.shadowStrong)),
  fab: shadow(8, 16, 'rgba(154, 58, 31, 0.36)'),
  dock: shadow(-4, 20, themed('rgba(27, 23, 18, 0.12)', colors.shadow)),
} satisfies Record<string, ViewStyle>;

/** The raised paper of cards, chips and fields. */
export const raised = {
  backgroundColor: colors.paperElevated,
  borderWidth: 1,
  borderColor: colors.line,
} satisfies ViewStyle;

export const rule = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line } satisfies ViewStyle;
export const ruleAbove = { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line } satisfies ViewStyle;

/** In place of the `pointerEvents` prop. A browser knows `box-none` only from a style sheet, never inline. */
export const touches = StyleSheet.create({
  none: { pointerEvents: 'none' },
  childrenOnly: { pointerEvents: 'box-none' },
});
