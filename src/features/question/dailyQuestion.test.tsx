import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { clearRequestCache } from '@/core/cache';
import { ProfileActions, store } from '@/core/store';
import { ChatProviders } from '@/features/chat/ChatProviders';
import { ONBOARDING_QUESTION_ID as id } from '@/lib/config/contentIds';
import { renderScreen } from '@tests/renderScreen';
import { rememberSignIn, restService } from '@tests/restService';

import { couple } from '../../../server/testing/visitor';
import { DailyQuestionScreen } from './DailyQuestionScreen';

jest.mock('@/core/logging');

const { service } = restService();
const ERROR = 'There was an error with the request';

const App = () => (
  <ChatProviders>
    <DailyQuestionScreen />
  </ChatProviders>
);

/** Ann opens the question; Ben has answered it. */
async function open(params: object = { id }) {
  await clearRequestCache();
  const { ann, ben } = await couple(service());
  await ben.call('POST', '/questions', { questionId: id, message: 'The lake at night' });
  rememberSignIn(ann.userId);
  store.dispatch({ type: ProfileActions.REPLACE_PROFILE, payload: await ann.profile() });
  const view = renderScreen(App, params);
  return { ann, ben, view };
}

const field = () => screen.findByPlaceholderText('Add your answer');
const send = () => fireEvent.press(screen.getByRole('button', { name: 'Send' }));
const openEditor = async () => {
  fireEvent.press(await screen.findByRole('button', { name: 'More options' }));
  fireEvent.press(await screen.findByText('Edit answer'));
};
const failNext = (path: string, fault: object) => service().faults.inject({ path, ...fault });

test('keeps the text of a refused answer, and doesn’t reveal the partner’s', async () => {
  const { ann } = await open();
  fireEvent.changeText(await field(), 'Our first winter, with the broken heating');
  expect(screen.getByText('Answer to unlock')).toBeTruthy();
  failNext('/questions', { status: 503, delayMs: 300 });
  send();
  // Optimistic: the user's own answer shows at once. The partner's stays hidden.
  expect(await screen.findByText(/^Our first winter/)).toBeTruthy();
  expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeTruthy();

  await screen.findByText(ERROR);
  expect((await field()).props.value).toBe('Our first winter, with the broken heating');
  expect(screen.queryByText(/The lake/, { includeHiddenElements: true })).toBeNull();

  send();
  await screen.findByText('The lake at night');
  const { data } = await ann.call<{ hasUserAnswer: boolean }>(
    'GET',
    `/conversations/question/${id}`,
  );
  expect(data.hasUserAnswer).toBe(true);
  expect(store.getState().questionsDrafts.drafts).toEqual({});
});

test('an answer and an edit succeed although their replies were lost', async () => {
  await open();
  fireEvent.changeText(await field(), 'The train to Ghent');
  failNext('/questions', { loseReply: true });
  send();
  await screen.findByText('The lake at night');
  expect(screen.getByText('The train to Ghent')).toBeTruthy();
  expect(screen.queryByPlaceholderText('Add your answer')).toBeNull();

  await openEditor();
  fireEvent.changeText(await field(), 'The train to Bruges');
  failNext('/questions/edit', { loseReply: true });
  send();
  await screen.findByText('Edited');
  await waitFor(() => expect(store.getState().questionsDrafts.drafts).toEqual({}));
  expect(screen.getByText('The train to Bruges')).toBeTruthy();
  expect(screen.queryByText(ERROR)).toBeNull();
});

test('shows the next steps after the service has accepted the answer', async () => {
  await open({ id: 'cquestionlearnnew00000001' });
  fireEvent.changeText(await field(), 'Knots');
  failNext('/questions', { delayMs: 300 });
  send();
  await screen.findByText('Knots');
  expect(screen.queryByText('Next Steps')).toBeNull();
  expect(await screen.findByText('Next Steps')).toBeTruthy();
});

test('keeps a draft after a restart', async () => {
  const { view } = await open();
  fireEvent.changeText(await field(), 'Half a th');
  view.unmount();
  renderScreen(App, { id });
  expect((await field()).props.value).toBe('Half a th');
});

test('keeps the text of a refused edit, which starts with the latest answer', async () => {
  const { ann } = await open();
  fireEvent.changeText(await field(), 'Half a th');
  await ann.call('POST', '/questions', { questionId: id, message: 'Lakes' });
  await act(() => clearRequestCache());
  screen.unmount();
  renderScreen(App, { id });
  await screen.findByText('The lake at night');

  await openEditor();
  expect((await field()).props.value).toBe('Lakes');
  fireEvent.changeText(await field(), 'Lakes and rivers');
  // Only the closing cross discards the text.
  fireEvent(await field(), 'accessibilityEscape');
  await openEditor();
  expect((await field()).props.value).toBe('Lakes and rivers');
  failNext('/questions/edit', { status: 503 });
  send();
  await screen.findByText(ERROR);
  expect((await field()).props.value).toBe('Lakes and rivers');
  send();
  await screen.findByText('Edited');
  expect(screen.getByText('Lakes and rivers')).toBeTruthy();
});

test('offers a retry if the question can’t be loaded', async () => {
  failNext(`/conversations/question/${id}`, { status: 500, times: 3 });
  await open();
  fireEvent.press(await screen.findByText('Try again'));
  await waitFor(() => expect(screen.getByText('Answer to unlock')).toBeTruthy());
});
