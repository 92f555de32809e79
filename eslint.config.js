const expo = require('eslint-config-expo/flat');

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
    // The types know these, but the phone's engine doesn't.
    files: ['src/**', 'index.ts'],
    rules: {
      'no-restricted-properties': [
        'error',
        { property: 'toSorted', message: 'A phone lacks it: sort a copy.' },
        { object: 'Object', property: 'groupBy', message: 'A phone lacks it.' },
      ],
    },
  },
];
