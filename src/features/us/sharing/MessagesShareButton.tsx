import type { RefObject } from 'react';
import type { View } from 'react-native';

import { Button } from '@/components';
import { Path, Svg } from '@/components/svg';
import { useTask } from '@/core/hooks';
import { logError } from '@/core/logging';

import { captureSticker, shareToWhatsapp, type SharedContent } from './shareTargets';

const MessagingIcon = () => (
  <Svg width={25} height={24} viewBox="0 0 25 24" aria-hidden>
    <Path
      fill="#32D74B"
      d="M12.5 3C6.7 3 2 6.8 2 11.5c0 2.7 1.5 5 3.9 6.6-.1 1-.6 2-1.5 2.7 1.7.1 3.4-.4 4.7-1.3 1.1.3 2.2.5 3.4.5 5.8 0 10.5-3.8 10.5-8.5S18.3 3 12.5 3Z"
    />
  </Svg>
);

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
