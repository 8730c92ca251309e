import type { LottieDocument } from './lottie/playerProps';

/**
 * All documents for `Lottie`, for those who list them. Screens import the file of the one that they play, so that
 * it loads with them.
 */
export const Animations = {
  halves: (): LottieDocument => require('@assets/animations/halves.json'),
  hearts: (): LottieDocument => require('@assets/animations/hearts.json'),
  locked: (): LottieDocument => require('@assets/animations/locked.json'),
  splash: (): LottieDocument => require('@assets/animations/splash.json'),
  streakFire: (): LottieDocument => require('@assets/animations/streakFire.json'),
  packComplete: (): LottieDocument => require('@assets/animations/packComplete.json'),
  confetti: (): LottieDocument => require('@assets/animations/confetti.json'),
  drumRoll: (): LottieDocument => require('@assets/animations/drumRoll.json'),
  challengeProgress: (): LottieDocument => require('@assets/animations/challengeProgress.json'),
  challengeComplete: (): LottieDocument => require('@assets/animations/challengeComplete.json'),
  challengeReward: (): LottieDocument => require('@assets/animations/challengeReward.json'),
  nudge: (): LottieDocument => require('@assets/animations/nudge.json'),
  profileCompletion: (): LottieDocument => require('@assets/animations/profileCompletion.json'),
  onboardingConversation: (): LottieDocument =>
    require('@assets/animations/onboardingConversation.json'),
};
