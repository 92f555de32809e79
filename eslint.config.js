const expo = require('eslint-config-expo/flat');

module.exports = [
  { ignores: ['dist/**', 'android/**', '.expo/**', 'public/service-worker.js', 'test-results/**'] },
  ...expo,
  {
    rules: {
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
];
