import { ConversationReminder } from '@/features/onboarding';

import { useTodayModals } from './useTodayModals';

/** The modals that open by themselves, a moment after the user has seen the tab. */
export function TodayModals() {
  useTodayModals();
  return <ConversationReminder />;
}
