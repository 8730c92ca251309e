import { isSteerable } from '@/lib/config';

/**
 * No system hands a browser the app's links. Developers and tests open them as `/?link=twained://…`; the link is
 * taken out of this page's own address, where it would open again with every reload.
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
