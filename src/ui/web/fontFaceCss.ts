const UNICODE_RANGES = {
  latin:
    'U+0000-00FF, U+0131, U+0152-0153, U+02BB-02BC, U+02C6, U+02DA, U+02DC, U+0304, U+0308, U+0329, U+2000-206F, U+20AC, U+2122, U+2191, U+2193, U+2212, U+2215, U+FEFF, U+FFFD',
  'latin-ext':
    'U+0100-02BA, U+02BD-02C5, U+02C7-02CC, U+02CE-02D7, U+02DD-02FF, U+0304, U+0308, U+0329, U+1D00-1DBF, U+1E00-1E9F, U+1EF2-1EFF, U+2020, U+20A0-20AB, U+20AD-20C0, U+2113, U+2C60-2C7F, U+A720-A7FF',
  greek: 'U+0370-0377, U+037A-037F, U+0384-038A, U+038C, U+038E-03A1, U+03A3-03FF',
  'greek-ext': 'U+1F00-1FFF',
};

type Subset = keyof typeof UNICODE_RANGES;

interface Face {
  family: string;
  /** The typeface that the files hold. */
  source: string;
  style: 'normal' | 'italic';
  /**
   * A span such as `500 700`, which lets one file serve the weights between.
   */
  weights: string;
  subsets: Subset[];
  sizeAdjust?: string;
}

const LATIN: Subset[] = ['latin', 'latin-ext'];
const GREEK: Subset[] = ['greek', 'greek-ext'];
const BOTH = [...LATIN, ...GREEK];

const FACES: Face[] = [
  { family: 'Fraunces', source: 'fraunces', style: 'normal', weights: '500 700', subsets: LATIN },
  // Fraunces has no Greek letters, so Literata lends its own.
  { family: 'Fraunces', source: 'literata', style: 'normal', weights: '500 700', subsets: GREEK, sizeAdjust: '94%' },
  { family: 'Source Sans 3', source: 'source-sans-3', style: 'normal', weights: '400 700', subsets: BOTH },
  { family: 'Source Sans 3', source: 'source-sans-3', style: 'italic', weights: '400 700', subsets: BOTH },
];

/**
 * The file name is put together from source, style and subset: Greek text in Fraunces asks for
 * `/fonts/literata-normal-greek.woff2`.
 */
function fontFace({ family, source, style, weights, sizeAdjust = '100%' }: Face, subset: Subset): string {
  return `
@font-face {
  font-family: "${family}";
  font-style: ${style};
  font-weight: ${weights};
  font-display: swap;
  size-adjust: ${sizeAdjust};
  src: url("/fonts/${source}-${style}-${subset}.woff2") format("woff2");
  unicode-range: ${UNICODE_RANGES[subset]};
}`;
}

/**
 * Gives 2 + 2 + 4 + 4 = 12 rules.
 */
export const FONT_FACE_CSS = FACES.flatMap((face) => face.subsets.map((subset) => fontFace(face, subset))).join('');
