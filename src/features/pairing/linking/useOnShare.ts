import { useCallback } from 'react';

import { partnerInviteLink, shareText } from '@/core/sharing';
import { useTranslation, type Translate } from '@/core/texts';

import { useCopyNotice } from './useCopyNotice';

const inviteMessage = (t: Translate, code: string, link: string) =>
  [
    t('partner-pairing.share_body1'),
    t('partner-pairing.share_body2', { my_code: code }),
    link,
  ].join('\n');

/** Sends the partner the user's own code, with a link that carries it. */
export function useOnShare() {
  const t = useTranslation();
  const showCopied = useCopyNotice();
  return useCallback(
    async (code: string) => {
      const message = inviteMessage(t, code, await partnerInviteLink(code));
      try {
        const outcome = await shareText({ message, title: message });
        if (outcome === 'copied') showCopied();
      } catch {
        // Sharing isn't available; the user can still copy the code.
      }
    },
    [t, showCopied],
  );
}
