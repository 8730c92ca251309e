import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NativeModules } from 'react-native';

import { QuestionPacksApi } from '@/core/api';
import { clearRequestCache } from '@/core/cache';
import { QuestionsDraftsActionType, store } from '@/core/store';
import { ChatProviders } from '@/features/chat/ChatProviders';
import { aPack } from '@tests/builders/conversations';
import { renderScreen } from '@tests/renderScreen';

import { PackQuestions } from './PackQuestions';

jest.mock('@/core/logging');

beforeEach(() => clearRequestCache());

test('a second push to the same question opens its chat again', async () => {
  const pack = aPack();
  jest.spyOn(QuestionPacksApi, 'get').mockResolvedValue({ data: { pack } });
  let open: (params: object) => void = () => undefined;
  const Screen = () => {
    const { setParams } = useNavigation();
    open = setParams;
    return (
      <ChatProviders>
        <PackQuestions />
      </ChatProviders>
    );
  };
  const push = { packId: pack.id, id: pack.questions[2]?.id, source: 'chat_push' };
  const isShown = async (question: number, tab: string) => {
    await screen.findByText(`Question ${question} of ${pack.questions.length}`);
    await screen.findByRole('tab', { name: tab, selected: true });
  };
  renderScreen(Screen, { ...push, source: undefined });
  await isShown(3, 'Answer');
  act(() => open(push));
  await isShown(3, 'Discuss');
  fireEvent.press(screen.getByRole('tab', { name: 'Answer' }));
  fireEvent.press(screen.getByTestId('go_to_next_question_cta'));
  await isShown(4, 'Answer');
  act(() => open(push));
  await isShown(3, 'Discuss');
});

test('the phone’s clock is white on the picture of the visible question, and black on its toolbar', async () => {
  const pack = aPack();
  jest.spyOn(QuestionPacksApi, 'get').mockResolvedValue({ data: { pack } });
  const App = () => (
    <ChatProviders>
      <PackQuestions />
    </ChatProviders>
  );
  renderScreen(App, { packId: pack.id });
  const { setStyle } = NativeModules.StatusBarManager;
  const showsClock = (style: string) =>
    waitFor(() => expect(setStyle).toHaveBeenLastCalledWith(style, true));
  const scroll = (y: number) =>
    fireEvent.scroll(screen.getByText(/are private/), { nativeEvent: { contentOffset: { y } } });

  await screen.findByText(`Question 1 of ${pack.questions.length}`);
  await showsClock('light-content');
  scroll(1000);
  await showsClock('dark-content');
  scroll(0);
  await showsClock('light-content');
});

test('only the field on the visible page opens the keyboard for its draft', async () => {
  const pack = aPack();
  jest.spyOn(QuestionPacksApi, 'get').mockResolvedValue({ data: { pack } });
  for (const { id } of pack.questions.slice(0, 2)) {
    const payload = { conversationId: id, message: 'Half a th' };
    store.dispatch({ type: QuestionsDraftsActionType.AddDraft, payload });
  }
  const App = () => (
    <ChatProviders>
      <PackQuestions />
    </ChatProviders>
  );
  renderScreen(App, { packId: pack.id });
  await screen.findByDisplayValue('Half a th');
  const fields = screen.getAllByDisplayValue('Half a th', { includeHiddenElements: true });
  expect(fields.map(({ props }) => props.autoFocus)).toEqual([true, false]);
});
