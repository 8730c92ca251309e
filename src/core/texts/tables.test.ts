import { SupportedLanguages } from '@contract/profile';

import { textsOf, type TextGroup } from './translate';

const { English, French, German } = SupportedLanguages;

const flatten = (group: TextGroup, path = ''): [string, string][] =>
  Object.entries(group).flatMap(([key, value]) =>
    typeof value === 'string' ? [[path + key, value]] : flatten(value, `${path}${key}.`),
  );
const textTable = (language: string) => new Map(textsOf(language).flatMap(texts => flatten(texts)));
const english = textTable(English);

const PLACEHOLDER = /%\{\w+\}/g;
const CHAT_KIT_PLACEHOLDER = /\{\{ \w+ \}\}/g;
const TAGGED = /<([bu])>[^<>]+<\/\1>/g;

/** The placeholders and tags of a text, sorted, as a translation may use them in another order. */
const marks = (text = '') =>
  (text.match(/%\{\w+\}|\{\{ \w+ \}\}|<\/?\w+>/g) ?? []).sort().join(' ');

/** Returns the texts that break a rule, so that a failed test shows them. */
const faults = (language: string, isFault: (text: string, key: string) => boolean) =>
  [...textTable(language)].filter(([key, text]) => isFault(text, key));

describe.each([English, French, German])('the texts in %s', language => {
  test('are never empty', () => {
    expect(faults(language, text => !text.trim())).toEqual([]);
  });

  test('have complete placeholders and tags', () => {
    const isBroken = (text: string, key: string) => {
      const placeholder = key.startsWith('stream.') ? CHAT_KIT_PLACEHOLDER : PLACEHOLDER;
      return /[{}<>]/.test(text.replace(placeholder, 'x').replace(TAGGED, 'x'));
    };
    expect(faults(language, isBroken)).toEqual([]);
  });

  test.each([
    ['onboarding.welcome_disclaimer', 'onboarding.welcome_disclaimer_terms'],
    ['onboarding.welcome_disclaimer', 'onboarding.welcome_disclaimer_privacy'],
    ['misc.privacy_disclaimer', 'misc.privacy_disclaimer_link'],
    ['chat.privacy_disclaimer', 'misc.privacy_disclaimer_link'],
    ['game.start_title', 'game.start_title_highlight'],
  ])('%s contains the part %s', (sentence, part) => {
    expect(textTable(language).get(sentence)).toContain(textTable(language).get(part));
  });
});

describe.each([French, German])('the texts in %s', language => {
  test('have the same keys as the English ones, in the same order', () => {
    expect([...textTable(language).keys()]).toEqual([...english.keys()]);
  });

  test('have the same placeholders and tags as the English ones', () => {
    // German has a "this" for each gender, so here it leaves the kind of conversation out.
    const isUnnamed = (key: string) =>
      language === German && /^discuss\..+_this_conversation$/.test(key);
    expect(
      faults(language, (text, key) => !isUnnamed(key) && marks(text) !== marks(english.get(key))),
    ).toEqual([]);
  });

  test.each(['partner-pairing.share_body3', 'partnerships.kindora_link'])(
    'have the English address in %s',
    key => expect(textTable(language).get(key)).toBe(english.get(key)),
  );
});

test('every plural text has a singular', () => {
  const plurals = [...english.keys()].filter(key => /(?<!congratulations)_plural$/.test(key));
  expect(plurals).not.toEqual([]);
  expect(plurals.filter(key => !english.has(key.replace(/_plural$/, '')))).toEqual([]);
});

test('French has no-break spaces before high punctuation and inside quotation marks', () => {
  const misspaced = /(?<![\u00a0!?])[!?]|(?<!\u00a0)(?:[;»]|:(?!\/\/)|%(?!\{))|«(?!\u00a0)/;
  expect(faults(French, text => misspaced.test(text))).toEqual([]);
});

test('French has no word before a name that a vowel would shorten, as in "de Anna"', () => {
  const elided = /\b(?:de|que|jusque|lorsque) %\{(?:name|author|partner\w*)\}/i;
  expect(faults(French, text => elided.test(text))).toEqual([]);
});

test('German never uses the formal form of address', () => {
  const formal = /(?<!^|\n|[.!?:] )\b(?:Sie|Ihre?[mnrs]?)\b|\bIhnen\b/;
  expect(faults(German, text => formal.test(text))).toEqual([]);
});
