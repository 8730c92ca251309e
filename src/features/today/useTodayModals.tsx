import { useFocusEffect } from '@react-navigation/native';
import { cloneElement, useCallback, useRef, type ReactElement } from 'react';

import { openStore } from '@/components';
import { lazyPart } from '@/core/lazyParts';
import { disableInAppMessages, enableInAppMessages } from '@/core/messaging';
import { useSettings } from '@/core/settings';
import { UnsupportedModal } from '@/features/shared';
import { useIsModalOpen, useModalManager, type ModalOptionProps } from '@/navigation/modals';

import { useMarkNpsShown, useShowNps } from './nps/useNps';
import { useRatingsPrompt } from './useRatingsPrompt';

const NpsModal = lazyPart<ModalOptionProps>(() =>
  import('./nps/NpsModal').then(module => module.NpsModal),
);

/** The delay lets users see the tab before a modal covers it. */
const DELAY_MS = 1200;

/** Shows a modal after the delay, unless the same one still waits or is open. */
function useShowOnce() {
  const { show } = useModalManager();
  const pending = useRef(new Set<unknown>());
  return useCallback(
    (modal: ReactElement<ModalOptionProps>) => {
      const { type, props } = modal;
      if (pending.current.has(type)) return;
      pending.current.add(type);
      const onModalClose = () => {
        pending.current.delete(type);
        props.onModalClose?.();
      };
      show(cloneElement(modal, { onModalClose }), DELAY_MS);
    },
    [show],
  );
}

/**
 * When the tab gets the focus, shows the first modal whose conditions are met. If there is none, in-app
 * messages are allowed until the tab loses the focus.
 */
export function useTodayModals() {
  const { settings, saveSettings } = useSettings();
  const { showUnsupportedModal } = settings;
  const isNpsDue = useShowNps();
  const markNpsShown = useMarkNpsShown();
  const { shouldShowRatingsPrompt, showRatingsPrompt } = useRatingsPrompt();
  const showOnce = useShowOnce();
  const { hide } = useModalManager();

  useFocusEffect(
    useCallback(() => {
      const update = () => {
        hide();
        void openStore();
        void saveSettings({ showUnsupportedModal: false });
      };
      if (showUnsupportedModal) return showOnce(<UnsupportedModal onPress={update} />);
      if (isNpsDue)
        return showOnce(<NpsModal modalInline="jc:flex-end m:0" onModalClose={markNpsShown} />);
      if (shouldShowRatingsPrompt) return;
      enableInAppMessages();
      return disableInAppMessages;
    }, [
      showUnsupportedModal,
      isNpsDue,
      markNpsShown,
      shouldShowRatingsPrompt,
      showOnce,
      hide,
      saveSettings,
    ]),
  );

  // The dialog of the store would cover an open modal.
  const isModalOpen = useIsModalOpen();
  const isRatingDue = shouldShowRatingsPrompt && !(showUnsupportedModal || isNpsDue || isModalOpen);
  useFocusEffect(
    useCallback(
      () => (isRatingDue ? void showRatingsPrompt() : undefined),
      [isRatingDue, showRatingsPrompt],
    ),
  );
}
