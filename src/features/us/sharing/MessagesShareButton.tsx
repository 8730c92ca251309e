import type { RefObject } from 'react';
import type { View } from 'react-native';

import { Button } from '@/components';
import { useTask } from '@/core/hooks';
import { logError } from '@/core/logging';

import { captureSticker } from './captureSticker';
import { MessagingIcon } from './glyphs';
import { shareToWhatsapp, type SharedContent } from './shareTargets';

interface Props extends SharedContent {
  sticker: RefObject<View | null>;
}

/** Sends a sticker as a message. */
export function MessagesShareButton({ sticker, ...content }: Props) {
  const { running, run } = useTask<'send'>();
  const send = () =>
    run('send', async () => {
      try {
        const path = await captureSticker(sticker);
        if (path) await shareToWhatsapp(path, content);
      } catch (error) {
        logError(error);
      }
    });
  return (
    <Button
      whiteDark
      tr="sharing.share_chat_cta"
      iconComponent={<MessagingIcon />}
      loading={running !== undefined}
      onPress={() => void send()}
    />
  );
}
