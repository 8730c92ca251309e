import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, type ReactElement } from 'react';

import { openStore } from '@/components';
import { disableInAppMessages, enableInAppMessages } from '@/core/messaging';
import { useSettings } from '@/core/settings';
import { UnsupportedModal } from '@/features/shared';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';

import { NpsModal } from './nps/NpsModal';
import { useMarkNpsShown, useShowNps } from './nps/useNps';
import { useRatingsPrompt } from './useRatingsPrompt';

/** The delay lets users see the tab before a modal covers it. */
const DELAY_MS = 1200;

type Placed = (placement: ModalOptionProps) => ReactElement<ModalOptionProps>;

/** Shows a modal unless the same one still waits or shows. */
function useShowOnce() {
  const { show } = useModalManager();
  const pending = useRef(new Set<string>());
  return useCallback(
    (name: string, place: Placed, onClose?: () => void) => {
      if (pending.current.has(name)) return;
      pending.current.add(name);
      const onModalClose = () => {
        pending.current.delete(name);
        onClose?.();
      };
      show(place({ onModalClose }), DELAY_MS);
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
      if (showUnsupportedModal)
        return showOnce('unsupported', placement => (
          <UnsupportedModal {...placement} onPress={update} />
        ));
      if (isNpsDue)
        return showOnce(
          'nps',
          placement => <NpsModal {...placement} modalInline="jc:flex-end m:0" />,
          markNpsShown,
        );
      if (shouldShowRatingsPrompt) return void showRatingsPrompt();
      enableInAppMessages();
      return disableInAppMessages;
    }, [
      showUnsupportedModal,
      isNpsDue,
      markNpsShown,
      shouldShowRatingsPrompt,
      showRatingsPrompt,
      showOnce,
      hide,
      saveSettings,
    ]),
  );
}
