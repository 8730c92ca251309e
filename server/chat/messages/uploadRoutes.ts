import { channelOf, route, type ChatCall } from '../ChatCall';
import { ChatError } from '../ChatError';

export const UPLOADS_PATH = '/uploads/';

async function keep(call: ChatCall) {
  channelOf(call);
  if (!call.file) throw new ChatError('badInput', 'form field "file" is missing');
  const name = await call.chat.uploads.add(call.file);
  return { file: `${call.origin}${UPLOADS_PATH}${name}` };
}

function remove(call: ChatCall) {
  channelOf(call);
  call.chat.uploads.remove(call.query.get('url')?.split(UPLOADS_PATH)[1] ?? '');
  return {};
}

export const uploadRoutes = ['image', 'file'].flatMap(kind => [
  route('POST', `/channels/{type}/{id}/${kind}`, keep),
  route('DELETE', `/channels/{type}/{id}/${kind}`, remove),
]);
