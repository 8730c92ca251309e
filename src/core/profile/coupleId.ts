/** The same for both partners; somebody without a partner is a couple of one. */
export function toCoupleIdFromUserIds(userId: string, partnerUserId?: string | null): string {
  if (!partnerUserId) return userId;
  return userId > partnerUserId ? `${userId}:${partnerUserId}` : `${partnerUserId}:${userId}`;
}
