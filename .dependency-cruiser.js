/** Top to bottom: a layer imports only from its own row and the rows below it. */
const LAYERS = [['routes'], ['screens'], ['shell'], ['ui'], ['lib', 'state', 'i18n'], ['platform']];

/** The areas of `lib`, with the two folders beside it, in the same order. */
const AREAS = [
  'lib/account',
  'lib/admin',
  'lib/ideas',
  'lib/household',
  'lib/body',
  'lib/barcode',
  'lib/prices',
  'lib/diary',
  'lib/analysis',
  'state',
  'lib/meal',
  'lib/amounts',
  'lib/catalog',
  'lib/usage',
  'lib/cloud',
  'lib/time',
  'i18n',
  'lib/ids',
  'lib/config',
  'lib/values',
];

/**
 * The result is the source of a regular expression over paths from the project root: `['lib',
 * 'state']` gives `^src/(lib|state)/`. The closing slash ends the folder's name, so `lib/meal`
 * does not also match a folder such as `lib/meals`.
 */
const inLayers = (names) => `^src/(${names.join('|')})/`;
/**
 * The names are pattern fragments, not plain text. The closing slash makes `react-native` match
 * that one package and not `react-native-svg`, and `(^|/)` also finds packages nested inside
 * another package's folder.
 */
const inPackages = (...names) => `(^|/)node_modules/(${names.join('|')})/`;

const TEST_CODE = '\\.(test|fake)\\.tsx?$|/testing/';
/**
 * `[^/]*` widens each name to its whole family, so `expo[^/]*` covers both `expo` and
 * `expo-camera`.
 */
const NATIVE = inPackages('react-native[^/]*', '@react-native[^/]*', 'expo[^/]*', '@expo[^/]*');
/**
 * Exceptions to `NATIVE` for the layers that draw. They are spelled out, so a package such as
 * `expo-camera` stays forbidden there.
 */
const DRAWING = inPackages(
  'react-native',
  'react-native-(safe-area-context|svg|gesture-handler)',
  'expo-(router|image|status-bar)',
  '@expo/vector-icons',
);

// In both generated groups `slice(1)` drops the top row, which has nothing above it, so `above` is
// one less than the row's own index. For `screens` it is 0 and `slice(0, 1)` forbids `routes`; for
// `platform` it is 4 and the five rows above are forbidden. An area missing from `AREAS` gets no
// order within `lib`.
module.exports = {
  forbidden: [
    ...LAYERS.slice(1).map((layer, above) => ({
      name: `${layer[0]}-imports-downwards`,
      severity: 'error',
      from: { path: inLayers(layer), pathNot: TEST_CODE },
      to: { path: inLayers(LAYERS.slice(0, above + 1).flat()) },
    })),
    ...AREAS.slice(1).map((area, above) => ({
      name: `${area}-imports-downwards`,
      severity: 'error',
      // The texts follow the language that the settings hold.
      from: { path: inLayers([area]), pathNot: `${TEST_CODE}|^src/i18n/useT\\.ts$` },
      to: { path: inLayers(AREAS.slice(0, above + 1)) },
    })),
    { name: 'no-cycles', severity: 'error', from: {}, to: { circular: true } },
    {
      name: 'rules-stay-portable',
      comment: 'Rules, stores and texts run unchanged in the app, the service and plain Node tests.',
      severity: 'error',
      from: { path: inLayers(['lib', 'state', 'i18n']), pathNot: TEST_CODE },
      to: { path: NATIVE },
    },
    {
      name: 'only-platform-touches-the-device',
      severity: 'error',
      from: { path: inLayers(['routes', 'screens', 'shell', 'ui']), pathNot: TEST_CODE },
      to: { path: NATIVE, pathNot: DRAWING },
    },
    {
      name: 'app-never-imports-service',
      severity: 'error',
      from: { path: '^src/' },
      to: { path: '^service/' },
    },
    {
      name: 'service-imports-only-pure-rules',
      severity: 'error',
      from: { path: '^service/', pathNot: TEST_CODE },
      to: { path: inLayers(['routes', 'screens', 'shell', 'ui', 'state', 'platform']), reachable: true },
    },
    {
      name: 'food-tables-load-lazily',
      comment: 'On the web they are a chunk of their own, which a launch with a cached catalog never runs.',
      severity: 'error',
      from: { path: '^src/', pathNot: [TEST_CODE, '/buildCatalog\\.ts$'] },
      to: { path: '^src/lib/catalog/(load/buildCatalog|prepare/rawFoods)\\.ts$', dynamic: false },
    },
    {
      name: 'test-code-stays-in-tests',
      severity: 'error',
      from: { path: '^(src|service)/', pathNot: TEST_CODE },
      to: { path: TEST_CODE, pathNot: 'node_modules' },
    },
    { name: 'no-unresolved', severity: 'error', from: {}, to: { couldNotResolve: true } },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'node', 'default', 'types'],
      mainFields: ['main', 'types'],
    },
  },
};
