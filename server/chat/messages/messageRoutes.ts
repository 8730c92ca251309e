import { messageOf, route, type ChatCall } from '../ChatCall';
import { ChatError } from '../ChatError';
import type { Message, MessageContent } from '../records';
import { changeMessage, deleteMessage } from './messages';
import { messageView, reactionView } from './messageView';
import { react, takeReactionBack } from './reactions';

const ownMessageOf = (call: ChatCall) => {
  const found = messageOf(call);
  if (!call.isServer && found.message.userId !== call.userId)
    throw new ChatError('notAllowed', 'only the author may change a message');
  return found;
};

const answerWith = ({ chat, userId }: ChatCall, message: Message) => ({
  message: messageView(chat.state, message, userId),
});

function rewrite(call: ChatCall, contentFrom: (message: Message) => MessageContent) {
  const { message, channel } = ownMessageOf(call);
  changeMessage(call.chat, channel, message, contentFrom(message));
  return answerWith(call, message);
}

const without = (content: MessageContent, fields: string[]): MessageContent =>
  Object.fromEntries(Object.entries(content).filter(([field]) => !fields.includes(field)));

interface Patch {
  set?: MessageContent;
  unset?: string[];
}

export const messageRoutes = [
  route('GET', '/messages/{id}', call => answerWith(call, messageOf(call).message)),

  route('GET', '/messages/{id}/replies', call => {
    const { message, channel } = messageOf(call);
    const replies = channel.messages.filter(({ content }) => content.parent_id === message.id);
    return { messages: replies.map(reply => messageView(call.chat.state, reply, call.userId)) };
  }),

  route<{ message: MessageContent }>('POST', '/messages/{id}', call =>
    rewrite(call, () => call.body.message),
  ),

  route<Patch>('PUT', '/messages/{id}', call =>
    rewrite(call, ({ content }) =>
      without({ ...content, ...call.body.set }, call.body.unset ?? []),
    ),
  ),

  route('DELETE', '/messages/{id}', call => {
    const { message, channel } = ownMessageOf(call);
    deleteMessage(call.chat, channel, message, call.query.get('hard') === 'true');
    return answerWith(call, message);
  }),

  route<{ reaction: { type: string }; enforce_unique?: boolean }>(
    'POST',
    '/messages/{id}/reaction',
    call => {
      const { message, channel } = messageOf(call);
      const reaction = react(call.chat, channel, message, {
        userId: call.userId,
        reaction: call.body.reaction,
        isOnlyOne: call.body.enforce_unique ?? false,
      });
      return { ...answerWith(call, message), reaction: reactionView(call.chat.state, reaction) };
    },
  ),

  route('DELETE', '/messages/{id}/reaction/{type}', call => {
    const { message, channel } = messageOf(call);
    const { type = '' } = call.parameters;
    const reaction = takeReactionBack(call.chat, channel, message, { userId: call.userId, type });
    return { ...answerWith(call, message), reaction: reactionView(call.chat.state, reaction) };
  }),
];
