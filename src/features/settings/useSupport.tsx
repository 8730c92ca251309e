import { useZendesk } from '@/core/helpCentre';
import { useProfile } from '@/core/profile';
import { useSettings } from '@/core/settings';
import { runLater } from '@/lib/utils';
import { useModalManager } from '@/navigation/modals';

import { EmailModal } from './EmailModal';

/** Opens the help centre, once it knows an address to reply to. */
export function useSupport() {
  const openHelpCentre = useZendesk();
  const { hasAccount } = useProfile().profile;
  const { zendeskEmail } = useSettings().settings;
  const { show } = useModalManager();

  return () => {
    if (hasAccount || zendeskEmail) return void openHelpCentre();
    // The help centre hears of the new address first.
    return void show(<EmailModal onSaved={() => void runLater(() => openHelpCentre(), 500)} />);
  };
}
