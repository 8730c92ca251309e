import { type TextKey, makeTranslate, type TextOptions } from './translate';

const tables: Record<string, ReadonlyMap<string, string>> = {
  'en-US': new Map([
    ['misc.streak_day', '%{count} day'],
    ['misc.streak_day_plural', '%{count} days'],
    ['stream.user_typing', '{{ user }} is typing'],
    ['misc.edit', 'Edit'],
    ['misc.quiz', '%{a} and %{b}'],
  ]),
  'de-DE': new Map([
    ['misc.streak_day', '%{count} Tag'],
    ['misc.streak_day_plural', '%{count} Tage'],
  ]),
  'fr-FR': new Map([
    ['misc.streak_day', '%{count} jour'],
    ['misc.streak_day_plural', '%{count} jours'],
  ]),
};
const noTexts = new Map<string, string>();
const translate = (language: string, key: string, options?: TextOptions) =>
  makeTranslate(language, tag => tables[tag] ?? noTexts)(key as TextKey, options);

test.each<[string, string, TextOptions | undefined, string]>([
  ['en-US', 'misc.streak_day', { count: 1 }, '1 day'],
  ['en-US', 'misc.streak_day', { count: -1 }, '-1 day'],
  ['en-US', 'misc.streak_day', { count: 0 }, '0 days'],
  ['de-DE', 'misc.streak_day', { count: 0 }, '0 Tage'],
  ['fr-FR', 'misc.streak_day', { count: 0 }, '0 jour'],
  ['fr-FR', 'misc.streak_day', { count: 1 }, '1 jour'],
  ['fr-FR', 'misc.streak_day', { count: 2 }, '2 jours'],
  ['es-ES', 'misc.streak_day', { count: 2 }, '2 days'],
  ['fr-FR', 'misc.edit', { count: 2 }, 'Edit'],
  ['de-DE', 'misc.nowhere', undefined, 'misc.nowhere'],
  ['en-US', 'stream.user_typing', { user: 'Ann' }, '{{ user }} is typing'],
  ['en-US', 'misc.quiz', { a: '<b>&%{b}', b: 0 }, '<b>&%{b} and 0'],
  ['en-US', 'misc.quiz', { a: '$&', b: undefined }, '$& and '],
])('%s %s %j is “%s”', (language, key, options, text) => {
  expect(translate(language, key, options)).toBe(text);
});
