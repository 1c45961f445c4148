/*
 * Names a CSS variable for each palette role, and writes either the definitions or the references
 * to them; both use the same naming, so they match.
 */
import type { Palette } from './palettes';

export function cssVarName(role: string): string {
  // `paperElevated` becomes `--c-paper-elevated`.
  return `--c-${role.replace(/[A-Z]/g, (capital) => `-${capital.toLowerCase()}`)}`;
}

export function cssVarBlock(palette: Palette): string {
  return Object.entries(palette)
    .map(([role, color]) => `  ${cssVarName(role)}: ${color};`)
    .join('\n');
}

/** The same roles, each pointing at its variable. */
export function asCssVariables(palette: Palette): Palette {
  const references = Object.keys(palette).map((role) => [role, `var(${cssVarName(role)})`] as const);
  return { ...palette, ...Object.fromEntries(references) };
}
