import { useEffect } from 'react';

import { ADJUST_TOKEN, dev } from '@/lib/config';
import { attributionService } from '@/services/attribution';
import { linkReader } from '@/services/openedLinks';

import { deferredLinks, tellAttribution } from './listeners';
import { useDeferredDeepLinkHandler } from './useDeferredData';

const readLinks = linkReader();

/**
 * Runs the attribution service, which also gets every link that opens the app. The link that led to the
 * install comes early, most often before the sign-in.
 */
export function useAdjustGlobal() {
  const onDeferredLink = useDeferredDeepLinkHandler();
  useEffect(() => deferredLinks.add(onDeferredLink), [onDeferredLink]);

  useEffect(() => {
    attributionService.start({
      appToken: ADJUST_TOKEN ?? '',
      environment: dev() ? 'sandbox' : 'production',
      logLevel: dev() ? 'verbose' : 'suppress',
      onDeferredLink: deferredLinks.tell,
      onAttribution: tellAttribution,
    });
    const stopLinks = readLinks(link => attributionService.reportOpenedLink(link));
    return () => {
      stopLinks();
      attributionService.stop();
    };
  }, []);
}
