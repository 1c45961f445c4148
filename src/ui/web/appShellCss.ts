const TEXT_FIELDS = 'input, textarea, select, [contenteditable]:not([contenteditable="false"]), [role="textbox"]';

const frame = `
html, body, #root {
  height: 100%;
  height: 100dvh;
  margin: 0;
  overflow: hidden;
  overscroll-behavior: none;
  -webkit-text-size-adjust: 100%;
  text-size-adjust: 100%;
}
#root { display: flex; flex-direction: column; }
body {
  background: radial-gradient(var(--c-dot) 0.6px, transparent 0.6px) 0 0 / 18px 18px var(--c-paper-wash);
  color: var(--c-ink);
  font-family: "Source Sans 3", "Segoe UI", system-ui, sans-serif;
}`;

// `:where` weighs nothing, so a component's own style still wins.
const touchAndSelection = `
* {
  touch-action: pan-x pan-y;
  -webkit-tap-highlight-color: transparent;
  -webkit-touch-callout: none;
  -webkit-user-select: none;
  user-select: none;
  caret-color: transparent;
}
:where(${TEXT_FIELDS}) {
  touch-action: manipulation;
  -webkit-touch-callout: default;
  -webkit-user-select: text;
  user-select: text;
  caret-color: auto;
  font-size: 16px;
}
img, svg, canvas, video { -webkit-user-drag: none; }
input { text-overflow: ellipsis; }
::placeholder { color: var(--c-muted); opacity: 1; }
::selection { background: var(--c-sage); color: var(--c-ink); }`;

// Only the keyboard gets a focus ring: inside the edge, where no scroller clips it, and in two tones, to show on any
// ground. A text field shows its focus by the caret.
const focus = `
* { outline: none; }
:focus-visible:where(:not(${TEXT_FIELDS}, [tabindex="-1"])) {
  outline: 2px solid var(--c-clay);
  outline-offset: -2px;
  box-shadow: inset 0 0 0 3px var(--c-paper);
}`;

// A touch screen's own bars are already thin and show only while scrolling.
const scrollBars = `
@media (pointer: fine) {
  * { --thumb: transparent; }
  [data-scrolling] { --thumb: var(--c-line-strong); }
  @supports (color: color-mix(in srgb, red, blue)) {
    [data-scrolling] { --thumb: color-mix(in srgb, var(--c-muted) 55%, transparent); }
  }
  ::-webkit-scrollbar { width: 6px; height: 6px; }
  ::-webkit-scrollbar-track, ::-webkit-scrollbar-corner { background: transparent; }
  ::-webkit-scrollbar-thumb { border-radius: 6px; background: var(--thumb); }
  @supports not selector(::-webkit-scrollbar-thumb) {
    * { scrollbar-width: thin; scrollbar-color: var(--thumb) transparent; }
  }
}`;

// For what `platform/page/pulse` starts. Without the keyframes it stands still.
const pulse = `
@media (prefers-reduced-motion: no-preference) {
  @keyframes velmaris-pulse { 50% { opacity: 0.45; } }
}`;

export const appShellCss = frame + touchAndSelection + focus + scrollBars + pulse;
