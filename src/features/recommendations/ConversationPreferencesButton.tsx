import { Button, FadeBelow } from '@/components';

import type { Preferences } from './usePreferences';

export const ConversationPreferencesButton = ({
  preferences: { hasChanged, isSaving, submit },
}: {
  preferences: Preferences;
}) => (
  <>
    <FadeBelow />
    <Button
      below
      tr="preferences.set_up_page_cta"
      disabled={!hasChanged}
      loading={isSaving}
      onPress={submit}
      inline="mh:20"
    />
  </>
);
