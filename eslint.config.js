/**
 * Lints the whole project with Expo's preset plus import order and a few strictness rules, and
 * adds tighter typing rules for TypeScript. App code under `src` and `index.ts` also may not use
 * what `lacking` lists. A key such as `Map` bans just `Map.groupBy`, but a key ending in
 * `.prototype` drops the object, so `.toSorted` is an error on any value.
 */
const expo = require('eslint-config-expo/flat');

const lacking = require('./phone/lacking');

/**
 * Alternatives for the selector's regex below: `map.values().filter(f)` is an error, while
 * `[...map.values()].filter(f)` and `Object.values(o).filter(f)` pass.
 */
const ofIterators = 'drop|every|filter|find|flatMap|forEach|map|reduce|some|take|toArray';

module.exports = [
  { ignores: ['dist/**', 'android/**', '.expo/**', 'public/service-worker.js', 'test-results/**'] },
  ...expo,
  {
    settings: { 'import/internal-regex': '^@/' },
    rules: {
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', ['parent', 'sibling', 'index']],
          alphabetize: { order: 'asc', caseInsensitive: true },
          'newlines-between': 'always',
        },
      ],
      eqeqeq: ['error', 'smart'],
      'prefer-const': 'error',
      'no-console': 'off',
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
    },
  },
  {
    files: ['src/**', 'index.ts'],
    rules: {
      'no-restricted-properties': [
        'error',
        ...Object.entries(lacking).flatMap(([object, names]) =>
          names.map((property) => ({
            ...(object.endsWith('.prototype') ? {} : { object }),
            property,
            message: 'A phone lacks it.',
          })),
        ),
      ],
      'no-restricted-syntax': [
        'error',
        {
          selector: `CallExpression[callee.property.name=/^(${ofIterators})$/][callee.object.callee.property.name=/^(entries|keys|matchAll|values)$/][callee.object.callee.object.name!='Object']`,
          message: 'A phone has it for lists only: spread the iterator into one.',
        },
      ],
    },
  },
];
