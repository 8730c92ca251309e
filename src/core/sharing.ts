import { getAttribution } from '@/core/attribution';
import { replyOr } from '@/core/outsideServices';
import { ATTRIBUTION_LINK_BASE } from '@/lib/config';

/** Builds without a domain for links use the app's own scheme. */
const BASE = ATTRIBUTION_LINK_BASE ?? 'twained:/';

/** A link that opens pairing with the owner of the code, also after an install from the store. */
export async function partnerInviteLink(code: string) {
  const attribution = await replyOr(null, getAttribution(), 'getAttribution');
  const campaign = encodeURIComponent(attribution?.network ?? '');
  // `extractPairingCode` finds the code only after an "&".
  const invitation = `campaign=${campaign}&pairing_code=${encodeURIComponent(code)}`;
  return `${BASE}/pairing?${invitation}&adjust_deeplink_js=1`;
}

/** A link to the app; the campaign names the feature that shared it. */
export const sharingLink = (campaign: string) =>
  `${BASE}/download?campaign=${encodeURIComponent(campaign)}`;

export { shareText, type ShareOutcome } from '@/services/shareText';
