const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier/flat');

module.exports = [
  { ignores: ['.local/**', 'dist/**', 'android/**', 'ios/**', '.expo/**', 'assets/**'] },
  ...expo,
  prettier,
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/consistent-type-definitions': ['error', 'interface'],
      '@typescript-eslint/no-explicit-any': 'error',
      'react-hooks/exhaustive-deps': 'error',
      // With "&&" an empty text would be drawn, and phones can't draw it outside of a text element.
      'no-restricted-syntax': [
        'error',
        {
          selector:
            ':matches(JSXElement, JSXFragment) > JSXExpressionContainer > LogicalExpression[operator="&&"]',
          message: 'Choose what is drawn with "? :", and null for nothing.',
        },
        {
          selector: 'ImportSpecifier[imported.name="Error"][local.name="Error"]',
          message: 'This hides the Error of the language: import { Error as ErrorView }.',
        },
        {
          selector:
            'JSXElement[openingElement.name.name="Defs"] JSXAttribute[name.name="id"]:not([value.expression.type="Identifier"])',
          message: 'Another drawing on the page may have the same id. Take one from useId.',
        },
      ],
      'import/no-default-export': 'off',
      // Packages, then our own folders, then what stands nearby.
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', ['sibling', 'index']],
          pathGroups: [
            { pattern: '{@,@contract,@assets,@tests}/**', group: 'internal' },
            {
              pattern: '{../,../../,../../../,../../../../}**',
              group: 'sibling',
              position: 'before',
            },
          ],
          distinctGroup: false,
          pathGroupsExcludedImportTypes: ['builtin'],
          alphabetize: { order: 'asc', caseInsensitive: true },
          'newlines-between': 'always',
        },
      ],
      'no-console': 'error',
      'no-implicit-coercion': ['error', { number: false, string: false }],
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react',
              importNames: ['useEffectEvent'],
              message: "React's own keeps old values inside memo: take it from '@/lib/hooks'.",
            },
            {
              name: 'react-native-screens',
              allowImportNames: ['enableFreeze'],
              message:
                'Browsers have only what scripts/bundling/replacements/screens.js takes from it.',
            },
          ],
        },
      ],
      // The compiler reports real ones; a map of values and the type of its values share a name.
      '@typescript-eslint/no-redeclare': 'off',
    },
  },
  { files: ['server/**', 'scripts/**', 'e2e/**', 'jest/**'], rules: { 'no-console': 'off' } },
];
