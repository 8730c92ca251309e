import { care } from './care';
import { crying, heart, scale, trophy } from './emoji';
import { confettiStrip, gameGround, streakGround } from './grounds';
import { answerWaits, newsletter, notification } from './messages';
import { pairingCode, pairingInvite, pairingWelcome } from './pairing';
import type { Picture } from './picture';
import { kimPortrait, robinPortrait } from './portraits';
import { update } from './update';
import { conversation, minutes, welcome } from './welcome';

/** The pictures that the app fetches, by their names in the storage bucket. */
export const remotePictures: Record<string, Picture> = {
  'onboarding/avatar-1': kimPortrait,
  'onboarding/avatar-2': robinPortrait,
  'onboarding/welcome': welcome,
  'onboarding/conversation': conversation,
  'onboarding/care': care,
  'onboarding/minutes': minutes,
  'onboarding/notification': notification,
  'onboarding/newsletter': newsletter,
  'onboarding/answer-waits': answerWaits,
  'pairing/welcome': pairingWelcome,
  'pairing/code': pairingCode,
  'pairing/invite': pairingInvite,
  'modals/update': update,
  'sharing/streak': streakGround,
  'sharing/game': gameGround,
  'sharing/confetti': confettiStrip,
  'emoji/crying': crying,
  'emoji/heart': heart,
  'emoji/scale': scale,
  'emoji/trophy': trophy,
};
