import type { ScreenNavigation } from '../routes';
import type { Destination, DeeplinkTarget } from './deeplinkTarget';

type Open = (to: ScreenNavigation, target: DeeplinkTarget, source: string) => void;

export const unsupported = ({ destination, id }: DeeplinkTarget) =>
  new Error(`Unsupported notification ${destination}/${id}`);

const refuse: Open = (_, target) => {
  throw unsupported(target);
};

/** These screens show nothing without an id. */
const withId =
  (
    open: (to: ScreenNavigation, id: string, target: DeeplinkTarget, source: string) => void,
  ): Open =>
  (to, target, source) => {
    if (!target.id) throw unsupported(target);
    open(to, target.id, target, source);
  };

/** The screen of each destination. */
const screens: Record<Destination, Open> = {
  daily_question: (to, { id }, source) => to.goToQuestion(id, source),
  quiz: (to, { id }, source) => to.goToQuizIntro(id, source),
  quiz_result: withId((to, id, _, source) => to.goToQuizResults(id, false, source)),
  tip: withId((to, id, _, source) => to.goToExercise(id, source)),
  pack: withId((to, id, { meta }, source) =>
    meta?.questionId
      ? to.goToPackQuestion(id, { id: meta.questionId }, source)
      : to.goToQuestionPack(id, source),
  ),
  game: withId((to, id, _, source) => to.goToCoupleGame(id, source)),
  challenge: (to, _, source) => to.goToChallenge(source),
  anniversary: (to, _, source) => to.goToSetAnniversary(source),
  about_you: (to, _, source) => to.goToAboutYouForm(source),
  about_your_relationship: (to, _, source) => to.goToAboutYourRelationshipForm(source),
  switch_language: (to, _, source) => to.goToSettingsSwitchLanguage(source),
  today: (to, { meta }) => to.goToToday({ deepLinkMeta: meta }),
  us: to => to.goToUsTab('profile'),
  discuss: to => to.goToDiscuss(),
  couple_chat: to => to.goToCoupleChat(),
  conversation_preferences: to => to.goToConversationPreferences(),
  pairing: (to, { meta }, source) => to.goToPairing(source, meta?.pairingCode ?? ''),
  external: refuse,
};

/** Fails for what has no screen. */
export const openTarget: Open = (to, target, source) =>
  (screens[target.destination] ?? refuse)(to, target, source);
