import { mkdirSync, writeFileSync } from 'node:fs';

import { type Animation, toDocument } from '../lottie/animation';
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

const catalogue = {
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

const FOLDER = 'assets/animations';

export function drawAnimations() {
  mkdirSync(FOLDER, { recursive: true });
  for (const [name, animation] of Object.entries(catalogue))
    writeFileSync(`${FOLDER}/${name}.json`, `${JSON.stringify(toDocument(animation))}\n`);
}
