const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier/flat');

module.exports = [
  { ignores: ['.local/**', 'dist/**', 'android/**', 'ios/**', '.expo/**', 'assets/**'] },
  ...expo,
  prettier,
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      'react-hooks/exhaustive-deps': 'error',
      'import/no-default-export': 'off',
      'no-console': 'error',
    },
  },
  { files: ['server/**', 'scripts/**', 'e2e/**', 'jest/**'], rules: { 'no-console': 'off' } },
];
