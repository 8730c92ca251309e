import { addEventListener, clearInitialURL, getLinkingURL } from 'expo-linking';

import { APPLE_RETURN_URL } from './federatedSignIn/appleProof';

const ECHO_MS = 2000;

/** Reports every link that opens the app, first the one that started it. */
export function onDeviceLink(report: (link: string) => void) {
  const open = (link: string, isEcho = false) => {
    // Otherwise the link would be found again after the app's scripts restart, maybe by another user.
    clearInitialURL();
    if (!isEcho && !link.startsWith(APPLE_RETURN_URL)) report(link);
  };
  const startedAt = Date.now();
  const first = getLinkingURL();
  if (first) open(first);
  // Some devices report the first link twice.
  const isEcho = (link: string) => link === first && Date.now() - startedAt < ECHO_MS;
  addEventListener('url', ({ url }) => open(url, isEcho(url)));
}
