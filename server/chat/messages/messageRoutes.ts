import { z } from 'zod';

import type { SentFile } from '../../http/readBody';
import { messageOf, route, routeWithBody, type ChatCall, channelOf } from '../ChatCall';
import { ChatError } from '../ChatError';
import type { Message, MessageContent } from '../records';
import { changeMessage, Content, contentOf, deleteMessage, SERVER_FIELDS } from './messages';
import { messageView, reactionView } from './messageView';
import { react, takeReactionBack } from './reactions';

/** Users can't change what a server wrote in their name. */
const isServers = ({ type, content }: Message) =>
  type === 'system' || SERVER_FIELDS.some(field => field in content);

const ownMessageOf = (call: ChatCall<unknown>) => {
  const found = messageOf(call);
  if (!call.isServer && (found.message.userId !== call.userId || isServers(found.message)))
    throw new ChatError('notAllowed', 'only the author may change a message');
  return found;
};

const answerWith = ({ chat, userId }: ChatCall<unknown>, message: Message) => ({
  message: messageView(chat, message, userId),
});

/** Replaces a message's content. A reply stays in its thread. */
function rewrite(call: ChatCall<unknown>, contentFrom: (before: MessageContent) => MessageContent) {
  const { message, channel } = ownMessageOf(call);
  const { parent_id, show_in_channel } = message.content;
  const content = contentOf(contentFrom(message.content), call.isServer);
  changeMessage(call.chat, channel, message, { ...content, parent_id, show_in_channel });
  return answerWith(call, message);
}

const Patch = z.object({
  set: Content.optional(),
  unset: z.array(z.string()).optional(),
});

const Reaction = z.object({
  reaction: z.object({ type: z.string().min(1).max(50), score: z.number().optional() }),
  enforce_unique: z.boolean().optional(),
});

export const messageRoutes = [
  route('GET', '/messages/{id}', call => answerWith(call, messageOf(call).message)),

  route('GET', '/messages/{id}/replies', call => {
    const { chat, userId } = call;
    const replies = chat.lists.messageIds(messageOf(call).message.id);
    return {
      messages: replies
        .flatMap(id => chat.state.messages[id] ?? [])
        .map(reply => messageView(chat, reply, userId)),
    };
  }),

  routeWithBody('POST', '/messages/{id}', z.object({ message: Content }), call =>
    rewrite(call, () => call.body.message),
  ),

  routeWithBody('PUT', '/messages/{id}', Patch, call => {
    const { set, unset = [] } = call.body;
    return rewrite(call, before =>
      Object.fromEntries(
        Object.entries({ ...before, ...set }).filter(([field]) => !unset.includes(field)),
      ),
    );
  }),

  route('DELETE', '/messages/{id}', call => {
    const { message, channel } = ownMessageOf(call);
    deleteMessage(call.chat, channel, message, call.query.get('hard') === 'true');
    return answerWith(call, message);
  }),

  routeWithBody('POST', '/messages/{id}/reaction', Reaction, call => {
    const { message, channel } = messageOf(call);
    const reaction = react(call.chat, channel, message, {
      userId: call.userId,
      reaction: call.body.reaction,
      isOnlyOne: call.body.enforce_unique ?? false,
    });
    return { ...answerWith(call, message), reaction: reactionView(call.chat, reaction) };
  }),

  route('DELETE', '/messages/{id}/reaction/{type}', call => {
    const { message, channel } = messageOf(call);
    const { type = '' } = call.parameters;
    const reaction = takeReactionBack(call.chat, channel, message, { userId: call.userId, type });
    return { ...answerWith(call, message), reaction: reactionView(call.chat, reaction) };
  }),
];

export const UPLOADS_PATH = '/uploads/';

function keep(call: ChatCall) {
  channelOf(call);
  const name = call.chat.uploads.add(call.userId, call.body as SentFile);
  return { file: `${call.origin}${UPLOADS_PATH}${name}` };
}

function remove({ chat, userId, query }: ChatCall) {
  chat.uploads.remove(userId, query.get('url')?.split(UPLOADS_PATH)[1] ?? '');
  return {};
}

export const uploadRoutes = ['image', 'file'].flatMap(kind => [
  { ...route('POST', `/channels/{type}/{id}/${kind}`, keep), takesFile: true },
  route('DELETE', `/channels/{type}/{id}/${kind}`, remove),
]);
