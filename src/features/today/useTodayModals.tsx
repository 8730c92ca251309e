import { useFocusEffect } from '@react-navigation/native';
import { cloneElement, useCallback, useRef, type ReactElement } from 'react';

import { openStore } from '@/components';
import { disableInAppMessages, enableInAppMessages } from '@/core/messaging';
import { useSettings } from '@/core/settings';
import { UnsupportedModal } from '@/features/shared';
import { useIsModalOpen, useModalManager, type ModalOptionProps } from '@/navigation/modals';

import { NpsModal } from './nps/NpsModal';
import { useMarkNpsShown, useShowNps } from './nps/useNps';
import { useRatingsPrompt } from './useRatingsPrompt';

/** The delay lets users see the tab before a modal covers it. */
const DELAY_MS = 1200;

/** Runs after the delay. The returned function cancels that, for a tab that has lost the focus. */
function runLater(callback: () => void) {
  const timer = setTimeout(callback, DELAY_MS);
  return () => clearTimeout(timer);
}

/** Shows a modal after the delay, unless it is still open. */
function useShowLater() {
  const { show } = useModalManager();
  const open = useRef(new Set<unknown>());
  return useCallback(
    (modal: ReactElement<ModalOptionProps>) =>
      runLater(() => {
        const { type, props } = modal;
        if (open.current.has(type)) return;
        open.current.add(type);
        const onModalClose = () => {
          open.current.delete(type);
          props.onModalClose?.();
        };
        show(cloneElement(modal, { onModalClose }));
      }),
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
  const showLater = useShowLater();
  const { hide } = useModalManager();

  useFocusEffect(
    useCallback(() => {
      const update = () => {
        hide();
        void openStore();
        void saveSettings({ showUnsupportedModal: false });
      };
      if (showUnsupportedModal) return showLater(<UnsupportedModal onPress={update} />);
      if (isNpsDue)
        return showLater(<NpsModal modalInline="jc:flex-end m:0" onModalClose={markNpsShown} />);
      if (shouldShowRatingsPrompt) return;
      enableInAppMessages();
      return disableInAppMessages;
    }, [
      showUnsupportedModal,
      isNpsDue,
      markNpsShown,
      shouldShowRatingsPrompt,
      showLater,
      hide,
      saveSettings,
    ]),
  );

  // The dialog of the store would cover an open modal.
  const isModalOpen = useIsModalOpen();
  const isRatingDue = shouldShowRatingsPrompt && !(showUnsupportedModal || isNpsDue || isModalOpen);
  useFocusEffect(
    useCallback(
      () => (isRatingDue ? runLater(() => void showRatingsPrompt()) : undefined),
      [isRatingDue, showRatingsPrompt],
    ),
  );
}
