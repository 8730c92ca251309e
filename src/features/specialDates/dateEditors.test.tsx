import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { store } from '@/core/store';
import type { SpecialDate } from '@contract/profile';
import { changeProfile } from '@tests/DataProviders';
import { renderScreen } from '@tests/renderScreen';
import { restService } from '@tests/restService';

import { AddOtherSpecialDate } from './dateEditors';

jest.mock('@/core/logging');

const { service, signIn } = restService();

const lisbon = {
  title: 'Lisbon',
  type: 'otherSpecialDate',
  whenHappened: '2024-05-10T00:00:00.000Z',
} as const;
const titles = (dates: SpecialDate[] = []) => dates.map(({ title }) => title);

async function editDate(userId: string) {
  const ann = await signIn(userId);
  await ann.call<string>('POST', '/couples/specialDates', lisbon);
  const { specialDates } = await ann.profile();
  changeProfile({ userId: ann.userId, specialDates });
  const { id } = specialDates![0]!;
  renderScreen(AddOtherSpecialDate, { source: 'us', specialDateId: id });
  fireEvent.changeText(await screen.findByDisplayValue('Lisbon'), 'Lisbon by train');
  return { ann, id };
}

test('keeps a refused change in the editor, and the former date in the list', async () => {
  const { ann } = await editDate('ann');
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

test('saves a date that the partner deletes at the same time', async () => {
  const { ann, id } = await editDate('ann-2');
  await ann.call('DELETE', `/couples/specialDates/${id}`);
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await waitFor(async () => expect(titles((await ann.profile()).specialDates)).toHaveLength(1));
  const { specialDates } = await ann.profile();
  expect(titles(specialDates)).toEqual(['Lisbon by train']);
  await waitFor(() => expect(store.getState().profile.specialDates).toEqual(specialDates));
});
