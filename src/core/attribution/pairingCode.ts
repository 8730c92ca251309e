import { DeferredActionType, type AppDispatch } from '@/core/store';

/** Invitations carry the code after an "&". */
export const extractPairingCode = (link: string): string | undefined =>
  link
    .split('&')
    .find(piece => piece.startsWith('pairing_code'))
    ?.split('=')[1];

/** Keeps the code of the partner who sent the link; false when it has none. */
export function setPairingCodeFromLink(link: string, dispatch: AppDispatch) {
  const partnerPairingCode = extractPairingCode(link);
  if (partnerPairingCode) {
    dispatch({ type: DeferredActionType.SetData, payload: { partnerPairingCode } });
  }
  return Boolean(partnerPairingCode);
}
