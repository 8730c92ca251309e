import { screen } from '@testing-library/react-native';

import { ConversationsApi } from '@/core/api';
import { ChatProviders } from '@/features/chat/ChatProviders';
import type { ConversationEntry } from '@contract/content';
import { aQuestion } from '@tests/builders/conversations';
import { renderScreen } from '@tests/renderScreen';

import { Discuss } from './Discuss';

jest.mock('@/core/logging');

test('leaves out a conversation of an unknown kind', async () => {
  const item = aQuestion();
  const poem = { identity: { id: 'poem', type: 'poem' }, item: { id: 'poem', title: 'A poem' } };
  const conversations = [poem, { identity: { id: item.id, type: 'question' }, item }];
  jest
    .spyOn(ConversationsApi, 'getLatest')
    .mockResolvedValue({ data: { conversations: conversations as ConversationEntry[] } });
  const App = () => (
    <ChatProviders>
      <Discuss />
    </ChatProviders>
  );
  renderScreen(App);
  expect(await screen.findByText(item.question)).toBeTruthy();
});
