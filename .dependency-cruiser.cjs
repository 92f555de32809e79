/** Imports point one way: scenes → components, app services → api, platform, theme → domain. */
const layer = (name, from, to, why) => ({
  name,
  severity: 'error',
  comment: why,
  from: { path: from, pathNot: '\\.test\\.tsx?$' },
  to: { path: to },
});

module.exports = {
  forbidden: [
    layer(
      'domain-stands-alone',
      '^src/domain/',
      '^(src/(?!domain/)|server/)',
      'the rules know only themselves',
    ),
    {
      ...layer('domain-is-pure', '^src/domain/', 'node_modules/', 'the rules are plain functions'),
      to: { path: 'node_modules/', pathNot: 'node_modules/(dayjs|libphonenumber-js)/' },
    },
    layer(
      'base-below',
      '^src/(api|platform|theme)/',
      '^src/(app|components|scenes)/',
      'a lower layer calls no higher one',
    ),
    layer('platform-below-api', '^src/(platform|theme)/', '^src/api/', 'services know no server'),
    layer('no-screens-below', '^src/components/', '^src/scenes/', 'a widget knows no screen'),
    {
      ...layer(
        'screens-from-routes-only',
        '^src/app/',
        '^src/scenes/',
        'only the navigators know the screens',
      ),
      from: { path: '^src/app/', pathNot: '^src/app/(navigation|screens)/' },
    },
    {
      name: 'no-scene-to-scene',
      severity: 'error',
      comment: 'what two scenes share moves down',
      from: { path: '^src/scenes/([^/]+)/([^/]+)/' },
      to: { path: '^src/scenes/', pathNot: '^src/scenes/$1/($2/|[^/]+\\.tsx?$)' },
    },
    {
      name: 'no-server-in-app',
      severity: 'error',
      from: { path: '^(src|index)', pathNot: '\\.test\\.tsx?$' },
      to: { path: '^(server|scripts|e2e)/' },
    },
    {
      name: 'no-circles',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    { name: 'no-unresolved', severity: 'error', from: {}, to: { couldNotResolve: true } },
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
