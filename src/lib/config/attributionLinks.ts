import { buildSettings } from './buildSettings';

const base = buildSettings.ATTRIBUTION_LINK_BASE;

// Links that begin so are left to the system, which would hand them straight back to the app.
if (base?.startsWith('https://www')) {
  throw new Error('ATTRIBUTION_LINK_BASE must not begin with "https://www"');
}

/** The origin of the links that open the app where it is installed, and its store where it isn't. */
export const ATTRIBUTION_LINK_BASE = base?.replace(/\/$/, '');
