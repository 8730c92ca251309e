import { act, render } from '@testing-library/react-native';
import { getLocales } from 'expo-localization';
import { Text } from 'react-native';

import { aLocale } from '@tests/locale';

import {
  changeLanguage,
  findBestAvailableLanguage,
  getCurrentLocale,
  followLanguage,
  initI18n,
  t,
} from '.';
import { useTranslation } from './language';

jest.mock('expo-localization');

test('only the first start sets the language, and a change of the language rerenders the texts', async () => {
  expect(getCurrentLocale()).toBeUndefined();
  await initI18n();
  await initI18n('de-DE');
  expect(getCurrentLocale()).toBe('en-US');

  const functions = new Set<unknown>();
  const Edit = () => {
    const translate = useTranslation();
    functions.add(translate);
    return <Text>{translate('misc.edit')}</Text>;
  };
  const screen = render(<Edit />);
  screen.getByText('Edit');
  screen.rerender(<Edit />);
  expect(functions.size).toBe(1);

  await act(() => changeLanguage('de-DE'));
  screen.getByText('Bearbeiten');
  await act(() => changeLanguage('fr-FR'));
  screen.getByText('Modifier');
  expect(functions.size).toBe(3);
  expect(t('misc.edit')).toBe('Modifier');
});

test('calls all subscribers of the language, even if one fails', async () => {
  const [failing, following] = [jest.fn().mockRejectedValue(new Error('refused')), jest.fn()];
  const ends = [failing, following].map(followLanguage);
  await expect(changeLanguage('de-DE')).rejects.toThrow('refused');
  expect(following).toHaveBeenCalledWith('de-DE');
  expect(getCurrentLocale()).toBe('de-DE');

  ends.forEach(end => end());
  await changeLanguage('en-US');
  expect(following).toHaveBeenCalledTimes(1);
});

test('of two quick changes of the language, subscribers get only the last one', async () => {
  const follower = jest.fn();
  const end = followLanguage(follower);
  await Promise.all([changeLanguage('de-DE'), changeLanguage('fr-FR')]);
  expect(follower.mock.calls).toEqual([['fr-FR']]);
  end();
});

test.each([
  ['de', true, 'de-DE'],
  ['de', false, 'en-US'],
  ['fr', true, 'fr-FR'],
  ['es', true, 'en-US'],
  [null, true, 'en-US'],
])('on a device set to %s (used: %s), the language is %s', (languageCode, useDevice, tag) => {
  jest.mocked(getLocales).mockReturnValue([aLocale({ languageCode })]);
  expect(findBestAvailableLanguage(useDevice)).toBe(tag);
});
