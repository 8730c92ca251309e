import { useCallback } from 'react';
import { Linking } from 'react-native';

import { useDeferredData } from '@/core/invitation';
import { logWarn, logError } from '@/core/logging';
import { fetchProfile } from '@/core/profile';
import { store } from '@/core/store';

import { type ScreenNavigation, useScreenNavigation } from '../routes';
import { type Destination, type DeeplinkTarget, deeplinkParser } from './deeplinkParser';

type Open = (to: ScreenNavigation, target: DeeplinkTarget, source: string) => void;

const unsupported = ({ destination, id }: DeeplinkTarget) =>
  new Error(`Unsupported notification ${destination}/${id}`);

const refuse: Open = (_, target) => {
  throw unsupported(target);
};

/** These screens need an id. Without one, nothing opens. */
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

/** Throws if the destination has no screen. */
const openTarget: Open = (to, target, source) =>
  (screens[target.destination] ?? refuse)(to, target, source);

const isPaired = () => Boolean(store.getState().profile.pairingCompleted);

/** Opens the screen of a link; false if it has none. `source` is the origin of the link, such as "push". */
export function useDeeplinkNavigation({ source }: { source: string }) {
  const navigation = useScreenNavigation();
  const { deferredData, setDeferredData } = useDeferredData();
  const { shouldIgnore } = deferredData;

  return useCallback(
    async (target: DeeplinkTarget): Promise<boolean> => {
      const { destination, id, meta } = target;
      try {
        if (destination === 'pairing') {
          // The partner may have left while the app was closed.
          if (isPaired()) await fetchProfile();
          if (isPaired()) throw unsupported(target);
          if (shouldIgnore) return true;
          // The screen reads the code as soon as it opens.
          if (meta?.pairingCode) setDeferredData({ partnerPairingCode: meta.pairingCode });
        }
        openTarget(navigation, target, source);
        return true;
      } catch (error) {
        logWarn(`Deep linking error: ${error}`, { destination, id, meta });
        return false;
      }
    },
    [navigation, setDeferredData, shouldIgnore, source],
  );
}

/** Opens a link from outside, in the app or in another one; false if nothing opened. */
export function useDeeplinkHandler() {
  const navigate = useDeeplinkNavigation({ source: 'push' });
  return useCallback(
    async (link: string): Promise<boolean> => {
      try {
        const target = deeplinkParser(link);
        return await (target.destination === 'external' ? openUrl(link) : navigate(target));
      } catch (error) {
        logError(error, `Could not handle deeplink ${link}`);
        return false;
      }
    },
    [navigate],
  );
}

/** False if no app on the device can open the link. */
export async function openUrl(link: string): Promise<boolean> {
  const canOpen = await Linking.canOpenURL(link);
  if (canOpen) await Linking.openURL(link);
  return canOpen;
}
