import { isSteerable } from '@/lib/config';

import { linkControls, onDeviceLink as onLocalLink } from './localLinks';

/** Takes the link out of this page's own address, where it would open again with every reload. */
function takeFromAddress() {
  const address = new URL(window.location.href);
  const link = address.searchParams.get('link');
  if (link === null) return;
  address.searchParams.delete('link');
  window.history.replaceState(window.history.state, '', address);
  linkControls.open(link);
}

/**
 * No system hands a browser the app's links. Developers and tests open them as
 * `/?link=twained://…` or by `localServices.openedLinks.open`.
 */
export function onDeviceLink(report: (link: string) => void) {
  if (!isSteerable) return;
  takeFromAddress();
  onLocalLink(report);
}
