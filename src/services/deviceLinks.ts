import { isSteerable } from '@/lib/config';

/**
 * Browsers don't receive the app's own links. Developers and tests can open one as `/?link=twained://…`. It
 * is removed from the page's address, so that a reload doesn't open it again.
 */
export function onDeviceLink(report: (link: string) => void) {
  if (!isSteerable) return;
  const address = new URL(window.location.href);
  const link = address.searchParams.get('link');
  if (link === null) return;
  address.searchParams.delete('link');
  window.history.replaceState(window.history.state, '', address);
  report(link);
}
