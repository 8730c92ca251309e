import type { SentFile } from '../../http/readBody';
import { channelOf, route, type ChatCall } from '../ChatCall';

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
