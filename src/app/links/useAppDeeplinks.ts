import { useEffect } from 'react';

import { setUrlHandler } from '@/core/messaging';
import { useDeeplinkHandler } from '@/navigation/links';
import { linkReader } from '@/services/openedLinks';

const readLinks = linkReader();

/**
 * Opens what links lead to, and messages inside the app. A link that came before somebody signed in
 * has waited for this.
 */
export function useAppDeeplinks() {
  const openLink = useDeeplinkHandler();
  useEffect(() => {
    setUrlHandler(openLink);
  }, [openLink]);
  useEffect(() => readLinks(link => void openLink(link)), [openLink]);
}
