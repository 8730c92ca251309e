export { countChange } from './changeProfile';
export {
  toCoupleIdFromUserIds,
  useCurrentLanguageTag,
  useUpdateProfile,
  useUserId,
} from './profileSelectors';
export { answerOnboarding, useUnsentAnswers } from './onboardingAnswers';
export { isUsableName, nameInitial, NameLength } from './names';
export { useCurrentPairing, type CurrentPairing } from './useCurrentPairing';
export { useForgetOtherUser } from './useForgetOtherUser';
export { overrideCreated, useProfile } from './useProfile';
export { useProfileRefresh } from './useProfileRefresh';
