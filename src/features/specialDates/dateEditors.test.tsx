import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { store } from '@/core/store';
import type { SpecialDate } from '@contract/profile';
import { changeProfile } from '@tests/DataProviders';
import { renderScreen } from '@tests/renderScreen';
import { restService } from '@tests/restService';

import { AddOtherSpecialDate } from './dateEditors';

jest.mock('@/core/logging');
jest.mock('@/core/identity', () => ({
  ...jest.requireActual('@/core/identity'),
  initApiAuth: async () => undefined,
}));

const { service, signIn } = restService();

test('keeps a refused change in the editor, and the former date in the list', async () => {
  const ann = await signIn('ann');
  const lisbon = {
    title: 'Lisbon',
    type: 'otherSpecialDate',
    whenHappened: '2024-05-10T00:00:00.000Z',
  } as const;
  await ann.call<string>('POST', '/couples/specialDates', lisbon);
  const { specialDates } = await ann.profile();
  changeProfile({ userId: ann.userId, specialDates });
  const titles = (dates: SpecialDate[] = []) => dates.map(({ title }) => title);

  renderScreen(AddOtherSpecialDate, { source: 'us', specialDateId: specialDates![0]!.id });
  fireEvent.changeText(await screen.findByDisplayValue('Lisbon'), 'Lisbon by train');
  expect(screen.getByLabelText(/May 10th, 2024/)).toBeTruthy();
  service().faults.inject({ path: '/couples/specialDates/{id}', status: 400 });
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await screen.findByText('There was an error with the request');
  expect(screen.getByDisplayValue('Lisbon by train')).toBeTruthy();
  expect(titles(store.getState().profile.specialDates)).toEqual(['Lisbon']);

  await new Promise(resolve => setTimeout(resolve, 250));
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await waitFor(async () =>
    expect((await ann.profile()).specialDates).toMatchObject([
      { ...lisbon, title: 'Lisbon by train' },
    ]),
  );
});
