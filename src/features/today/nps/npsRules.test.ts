import { intervalOf, isSurveyDue } from './npsRules';

const user = { hasNps: true, hasAccount: true };

test.each([
  ['a week after signing up', { ...user, accountDays: 7 }, false],
  ['on the eighth day', { ...user, accountDays: 8 }, true],
  ['on the 14th day', { ...user, accountDays: 14 }, true],
  ['on the 15th day', { ...user, accountDays: 15 }, false],
  ['in the next cycle', { ...user, accountDays: 98 }, true],
  ['for an account from the future', { ...user, accountDays: -80 }, false],
  ['79 days after the last one', { ...user, accountDays: 98, surveyDays: 79 }, false],
  ['80 days after the last one', { ...user, accountDays: 98, surveyDays: 80 }, true],
  ['when it is wanted', { ...user, accountDays: 1, isWanted: true }, true],
  ['when it is wanted again', { ...user, accountDays: 1, surveyDays: 0, isWanted: true }, false],
  ['without an account', { ...user, hasAccount: false, accountDays: 8, isWanted: true }, false],
  ['without a date', { ...user, isWanted: true }, false],
  ['with the survey off', { ...user, hasNps: false, accountDays: 8 }, false],
])('%s %j, the survey is due: %s', (_, survey, isDue) => expect(isSurveyDue(survey)).toBe(isDue));

test.each([
  [0, '5D'],
  [89, '5D'],
  [100, '95D'],
  [190, '185D'],
])('after %s days, the interval is %s', (days, interval) =>
  expect(intervalOf(days)).toBe(interval),
);
