import { cssVarBlock } from '../theme/cssVariables';
import { DARK, LIGHT } from '../theme/palettes';

const light = `${cssVarBlock(LIGHT)}
  --c-dot: rgba(47, 74, 50, 0.055);
  color-scheme: light;`;

const dark = `${cssVarBlock(DARK)}
  --c-dot: rgba(156, 192, 149, 0.05);
  color-scheme: dark;`;

/** The system's scheme, unless `data-theme` on the root says otherwise. */
export const themeCss = `
:root { ${light} }
@media (prefers-color-scheme: dark) {
  :root:not([data-theme="light"]) { ${dark} }
}
:root[data-theme="dark"] { ${dark} }
`;
