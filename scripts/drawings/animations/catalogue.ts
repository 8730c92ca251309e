import type { Animation } from '../lottie/animation';
import { challengeComplete, challengeProgress, challengeReward } from './challenge';
import { packComplete, profileCompletion } from './checks';
import { confetti } from './confetti';
import { drumRoll } from './drumRoll';
import { halves } from './halves';
import { hearts } from './hearts';
import { locked } from './locked';
import { nudge } from './nudge';
import { onboardingConversation } from './onboardingConversation';
import { splash } from './splash';
import { streakFire } from './streakFire';

export const catalogue = {
  challengeComplete,
  challengeProgress,
  challengeReward,
  confetti,
  drumRoll,
  halves,
  hearts,
  locked,
  nudge,
  onboardingConversation,
  packComplete,
  profileCompletion,
  splash,
  streakFire,
} satisfies Record<string, Animation>;
