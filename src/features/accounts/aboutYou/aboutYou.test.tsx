import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { store } from '@/core/store';
import { changeProfile } from '@tests/DataProviders';
import { renderScreen } from '@tests/renderScreen';
import { restService } from '@tests/restService';

import { AboutYou } from './AboutYou';
import { AboutYourRelationshipForm } from './ProfileForms';

jest.mock('@/core/logging');

const { service, signIn } = restService();
const answers = { liveTogether: false, married: 'Engaged', children: 'no' } as const;

beforeEach(() => service().reset());

test('a form keeps its answers if they can’t be saved', async () => {
  const ann = await signIn('ann');
  const { liveTogether, married } = answers;
  changeProfile({ userInfo: { aboutYourRelationship: { liveTogether, married } } });
  renderScreen(AboutYourRelationshipForm);
  expect(
    await screen.findByLabelText('Do you live with your partner?, We live separately'),
  ).toBeTruthy();
  const button = () => screen.getByRole('button', { name: 'Continue' });
  expect(button()).toBeDisabled();

  fireEvent.press(screen.getByLabelText('Does either of you have kids?, Select an option'));
  fireEvent.press(await screen.findByText('No'));
  service().faults.inject({ path: '/couples/aboutYourRelationship', status: 400 });
  fireEvent.press(button());
  await screen.findByText('There was an error with the request');
  await waitFor(() => expect(button()).toBeEnabled());
  expect(screen.getByRole('button', { name: 'Does either of you have kids?, No' })).toBeTruthy();

  await new Promise(resolve => setTimeout(resolve, 250));
  fireEvent.press(button());
  await waitFor(async () =>
    expect((await ann.profile()).userInfo?.aboutYourRelationship).toEqual(answers),
  );
});

test('shows a birth date of 1 January 1970', async () => {
  changeProfile({ userInfo: { aboutYou: { birthDate: 0 } } });
  renderScreen(AboutYou);
  expect(await screen.findByLabelText('Your birth date, Jan 1, 1970')).toBeTruthy();
});

test('reverts an answer that the service refuses, and shows an alert', async () => {
  await signIn('ann');
  changeProfile({ userInfo: { aboutYou: { gender: 'Female' } } });
  service().faults.inject({ path: '/profile/aboutYou/gender', status: 400 });
  renderScreen(AboutYou);
  fireEvent.press(await screen.findByText('Your gender'));
  fireEvent.press(await screen.findByText('Male'));
  await screen.findByText('There was an error with the request');
  expect(store.getState().profile.userInfo?.aboutYou?.gender).toBe('Female');
});

test('a name can be saved if it has changed and has at least two letters', async () => {
  const ann = await signIn('ann');
  changeProfile({ name: 'Ann' });
  renderScreen(AboutYou);
  fireEvent.press(await screen.findByText('Your name'));
  const field = await screen.findByDisplayValue('Ann');
  const save = () => screen.getByRole('button', { name: 'Save' });
  for (const name of ['Ann', '', 'A']) {
    fireEvent.changeText(field, name);
    expect(save()).toBeDisabled();
  }
  fireEvent.changeText(field, 'Anna');
  service().faults.inject({ path: '/profile', method: 'PATCH', status: 400 });
  fireEvent.press(save());
  await screen.findByText('There was an error with the request');
  expect(store.getState().profile.name).toBe('Ann');
  // Two presses within a quarter of a second count as one.
  await new Promise(resolve => setTimeout(resolve, 250));
  fireEvent.press(screen.getAllByText('Your name')[0]!);
  expect(screen.getByDisplayValue('Anna')).toBeTruthy();

  await new Promise(resolve => setTimeout(resolve, 250));
  await act(async () => fireEvent.press(save()));
  expect(store.getState().profile.name).toBe('Anna');
  await waitFor(async () => expect((await ann.profile()).name).toBe('Anna'));
});

test('a refused name doesn’t overwrite a newer one', async () => {
  await signIn('ann');
  changeProfile({ name: 'Ann' });
  renderScreen(AboutYou);
  fireEvent.press(await screen.findByText('Your name'));
  fireEvent.changeText(await screen.findByDisplayValue('Ann'), 'Anna');
  service().faults.inject({ path: '/profile', method: 'PATCH', status: 400, delayMs: 100 });
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  changeProfile({ name: 'Annie' });
  await screen.findByText('There was an error with the request');
  expect(store.getState().profile.name).toBe('Annie');
});
