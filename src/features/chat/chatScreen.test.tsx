import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { Channel } from 'stream-chat';

import { getRequestCache } from '@/core/cache/requestCache';
import { getSetting, SettingsProvider } from '@/core/settings';
import { photos } from '@/services/photos';
import type { RelatedNotification } from '@contract/chat';
import { NotificationType } from '@contract/content';
import { AlertingProviders, changeProfile, DataProviders } from '@tests/DataProviders';
import { renderScreen } from '@tests/renderScreen';
import { opened } from '@tests/screenNavigation';

import type { ChatMessageRecord } from './channels/hiddenMessages';
import { ChatScreen } from './ChatScreen';
import { InputBar } from './composer/InputBar';
import { ChatListContext } from './messages/ChatListContext';
import { ChatMessage } from './messages/ChatMessage';
import * as spoken from './messages/messageTexts';
import { usePreviewMessageHandler } from './notifications/usePreviewMessageHandler';
import { outbox } from './outbox/outbox';
import { useMessageChanges } from './useMessageChanges';

jest.mock('@/navigation/routes', () => ({
  ...jest.requireActual('@/navigation/routes'),
  ...jest.requireActual('@tests/screenNavigation'),
}));

test.each<[Partial<RelatedNotification>, unknown[]]>([
  [{ type: NotificationType.QuestionReacted }, ['goToQuestion', 'a', 'chat']],
  [{ type: NotificationType.QuizAnswered }, ['goToQuizIntro', 'a', 'chat']],
  [{ type: NotificationType.CoupleGameCompleted }, ['goToCoupleGame', 'a', 'chat']],
  [{ type: NotificationType.TipSuggestionThanked }, ['goToExercise', 'a', 'chat']],
  [{ type: NotificationType.CoupleImageUpdated }, ['goToUsTab', 'profile']],
  [{ type: NotificationType.PackQuestionAnswered }, ['goToQuestionPack', 'a', 'chat']],
  [
    { type: NotificationType.PackQuestionAnswered, extras: { packQuestionId: null } },
    ['goToPackQuestion', 'a', { id: '' }, 'chat'],
  ],
  [
    { type: NotificationType.PackQuestionReacted, extras: { questionIndex: 0 } },
    ['goToPackQuestion', 'a', { index: 0 }, 'chat'],
  ],
])('a press on the notification %j opens its item', (notification, expected) => {
  const { result } = renderHook(usePreviewMessageHandler, { wrapper: SettingsProvider });
  result.current({ actionId: 'a', ...notification });
  expect(opened.at(-1)).toEqual(expected);
});

test('the Today tab explains a notification that this version doesn’t know', () => {
  const unknown = { type: 'somethingNew' as NotificationType };
  const { result } = renderHook(usePreviewMessageHandler, { wrapper: SettingsProvider });
  act(() => result.current(unknown));
  expect(getSetting('showUnsupportedModal')).toBe(true);
});

test('a chat opens without a connection, and typing doesn’t rerender its messages', async () => {
  changeProfile({ userId: 'ann', partnerUserId: 'ben', pairingCompleted: true });
  const message = { id: '1', type: 'regular', text: 'Hello', user: { id: 'ben', name: 'Ben' } };
  getRequestCache().set('chat_messages_twncht', {
    data: { coupleId: 'ben:ann', messages: [{ ...message, created_at: '2027-01-01T12:00Z' }] },
  });
  const draw = jest.spyOn(spoken, 'toSpokenText');
  const onDraftChange = jest.fn();
  renderScreen(() => (
    <ChatScreen channelId="twncht" channel={undefined} draft="Hi" onDraftChange={onDraftChange} />
  ));
  await screen.findByText('Hello');
  const input = screen.getByDisplayValue('Hi');
  draw.mockClear();
  fireEvent.changeText(input, 'Hi there');
  expect(onDraftChange).toHaveBeenLastCalledWith('Hi there');
  expect(draw).not.toHaveBeenCalled();

  fireEvent.press(screen.getByLabelText('Send'));
  expect(await screen.findByText('Hi there')).toBeTruthy();
  expect(onDraftChange).toHaveBeenLastCalledWith('');
  expect(outbox.read()).toMatchObject([{ text: 'Hi there', channelId: 'twncht' }]);
});

test('doesn’t accept the new text of a message that another device has deleted', async () => {
  const message = { id: '1', type: 'deleted', text: '' } as ChatMessageRecord;
  const partialUpdateMessage = jest.fn();
  const channel = {
    state: { findMessage: () => message, addMessageSorted: jest.fn() },
    getClient: () => ({ partialUpdateMessage }),
  } as unknown as Channel;
  const { result } = renderHook(() => useMessageChanges(channel), { wrapper: AlertingProviders });
  const edit = () => result.current.edit({ ...message, type: 'regular' }, 'A new text');
  expect(await act(edit)).toBe(false);
  expect(partialUpdateMessage).not.toHaveBeenCalled();
});

test('the heading “Today” changes at midnight', () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 10, 23, 58) });
  const message = { id: '1', type: 'regular', created_at: new Date() } as ChatMessageRecord;
  const list = { t: String, formatTime: String };
  render(
    <ChatListContext.Provider value={list}>
      <ChatMessage {...{ message }} startsDay isFirst isLast isMine />
    </ChatListContext.Provider>,
    { wrapper: DataProviders },
  );
  expect(screen.getByText('Today')).toBeTruthy();
  act(() => jest.advanceTimersByTime(120_000));
  expect(screen.getByText('Yesterday')).toBeTruthy();
  jest.useRealTimers();
});

test('sends several chosen photos in one message, only once', async () => {
  const assets = ['a', 'b', 'c'].map(id => ({ id, uri: id, width: 9, height: 9 }));
  jest.spyOn(photos, 'getPhotos').mockResolvedValue({ assets, endCursor: '', hasNextPage: false });
  const finish: (() => void)[] = [];
  jest
    .spyOn(photos, 'take')
    .mockImplementation(
      photo =>
        new Promise(resolve => finish.push(() => resolve({ ...photo, uri: `${photo.uri}.jpg` }))),
    );
  const onSend = jest.fn();
  renderScreen(() => <InputBar onSend={onSend} />);
  fireEvent.press(await screen.findByLabelText('Add'));
  (await screen.findAllByRole('checkbox')).forEach(photo => fireEvent.press(photo));
  const send = () => fireEvent.press(screen.getByLabelText('Send'));
  send();
  expect(onSend).not.toHaveBeenCalled();
  await act(async () => finish.forEach(end => end()));
  send();
  send();
  expect(onSend.mock.calls).toEqual([
    [
      {
        text: '',
        photos: ['a', 'b', 'c'].map(id => expect.objectContaining({ uri: `${id}.jpg` })),
      },
    ],
  ]);
});
