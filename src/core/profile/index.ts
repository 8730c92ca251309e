export { changeProfile, fetchProfile } from './changeProfile';
export {
  toCoupleIdFromUserIds,
  useCurrentLanguageTag,
  useUserId,
  useCurrentPairing,
  type CurrentPairing,
} from './useCurrentPairing';
export { answerOnboarding, sendOnboardingAnswers, useUnsentAnswers } from './onboardingAnswers';
export { isUsableName, nameInitial, NameLength } from './names';
export { useForgetOtherUser } from './useForgetOtherUser';
export { overrideCreated, useAwaitPartnerName, useProfile, useProfileRefresh } from './useProfile';
