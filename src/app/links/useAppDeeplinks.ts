import { useEffect } from 'react';

import { useDeferredData } from '@/core/attribution';
import { setUrlHandler } from '@/core/messaging';
import { useEffectEvent } from '@/lib/hooks';
import { deeplinkParser, useDeeplinkHandler } from '@/navigation/links';
import { linkReader } from '@/services/openedLinks';

const readLinks = linkReader();

function asksToPair(link: string) {
  try {
    return deeplinkParser(link).destination === 'pairing';
  } catch {
    return false;
  }
}

/**
 * Opens the screens of links and of messages inside the app. A link that came before the sign-in opens now,
 * unless it is an invitation that the onboarding has offered already.
 */
export function useAppDeeplinks() {
  const openLink = useDeeplinkHandler();
  const { wasOffered } = useDeferredData().deferredData;
  useEffect(() => {
    setUrlHandler(openLink);
  }, [openLink]);

  const isDone = useEffectEvent((link: string) => Boolean(wasOffered) && asksToPair(link));
  useEffect(() => {
    let hasWaited = true;
    const stop = readLinks(link => {
      if (!hasWaited || !isDone(link)) void openLink(link);
    });
    hasWaited = false;
    return stop;
  }, [openLink]);
}
