/** From the top down: a folder of `src` imports only from the floors below its own. */
const floors = ['app', 'scenes', 'features', 'core', 'components', 'api|texts|lib', 'platform|theme'];

/**
 * The severity is fixed at 'error', so a breach of any rule built here fails the check. An empty
 * `from` or `to`, as in `no-circles`, leaves that side open to every file.
 */
const rule = (name, comment, from, to) => ({ name, severity: 'error', comment, from, to });
/**
 * `names` is spliced into a pattern, so `|` separates folders: 'api|texts' gives
 * `^src/(api|texts)/`. The closing slash keeps 'app' from matching a folder that merely begins so.
 */
const folder = (names) => `^src/(${names})/`;
const test = '\\.test\\.tsx?$';

// The top floor gets no rule, as nothing lies above it. Because `slice(1)` shifts the count,
// `above` is one less than a floor's own place: 'features' has 1, and `slice(0, 2)` forbids it
// `app` and `scenes`. In `no-scene-to-scene`, `$1` and `$2` are what `from` captured, so a file in
// `src/scenes/a/b/` may import from scenes only out of `a/b/` and `a/shared/`.
module.exports = {
  forbidden: [
    ...floors
      .slice(1)
      .map((floor, above) =>
        rule(
          `floor-${floor.replaceAll('|', '-')}`,
          'a lower floor calls no higher one',
          { path: folder(floor) },
          { path: folder(floors.slice(0, above + 1).join('|')) },
        ),
      ),
    rule(
      'widgets-know-no-programme',
      'a widget is told what it shows',
      { path: folder('components') },
      { path: folder('api|texts|domain/records') },
    ),
    rule(
      'no-scene-to-scene',
      'what two screens share moves to shared/ or further down',
      { path: '^src/scenes/([^/]+)/([^/]+)/' },
      { path: '^src/scenes/', pathNot: '^src/scenes/$1/($2|shared)/' },
    ),
    {
      ...rule(
        'no-circle-of-subjects',
        'subjects stand on one another',
        { path: '^src/features/[^/]+$' },
        { circular: true },
      ),
      scope: 'folder',
    },
    rule(
      'domain-stands-alone',
      'the rules know only themselves',
      { path: folder('domain|assets') },
      { path: '^src/(?!domain/|assets/)' },
    ),
    rule(
      'domain-is-pure',
      'the rules are plain functions',
      { path: folder('domain'), pathNot: test },
      { path: 'node_modules/', pathNot: 'node_modules/(dayjs|libphonenumber-js)/' },
    ),
    rule(
      'no-tools-in-app',
      'the app runs without what builds and tests it',
      { path: '^(src|index)', pathNot: test },
      { path: '^(server|scripts|e2e|phone)/' },
    ),
    rule(
      'no-circles',
      'files stand on one another',
      {},
      { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    ),
    rule('no-circles-in-server', 'not even of types', { path: '^server/' }, { circular: true }),
    rule('no-unresolved', 'an import names a file that exists', {}, { couldNotResolve: true }),
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      extensions: ['.ts', '.tsx', '.web.ts', '.web.tsx', '.js', '.json'],
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'node', 'default', 'types'],
      mainFields: ['module', 'main', 'types'],
    },
  },
};
