export { toCoupleIdFromUserIds } from './coupleId';
export { nameInitial } from './nameInitial';
export { NameLength } from './nameLength';
export type { ProfileCheckList } from './profileCheckList';
export { useCurrentLanguageTag, useUpdateProfile, useUserId } from './profileSelectors';
export { useCurrentPairing, type CurrentPairing } from './useCurrentPairing';
export { useForgetOtherUser } from './useForgetOtherUser';
export { useProfile } from './useProfile';
export { useProfileRefresh } from './useProfileRefresh';
