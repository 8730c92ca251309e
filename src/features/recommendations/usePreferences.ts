import { useState } from 'react';

import { useConversationPreferencesApi } from '@/content/recommendations';
import { useTask } from '@/core/hooks';
import { logError } from '@/core/logging';
import { useTranslation } from '@/core/texts';
import { haveSameItems, toggleItem } from '@/lib/utils';
import { useAlert } from '@/navigation/alerts';

/** The chosen topics and a function that saves them. `onSaved` is called after a success. */
export function usePreferences(onSaved: () => void) {
  const t = useTranslation();
  const alert = useAlert();
  const { saveTopics, ...query } = useConversationPreferencesApi();
  const topics = query.data ?? [];
  const saved = topics.filter(({ isSelected }) => isSelected).map(({ id }) => id);
  const [chosen, choose] = useState<string[]>();
  const selected = chosen ?? saved;
  const [isAskingConsent, askConsent] = useState(false);
  const { running, run } = useTask<'save topics'>();

  const toggle = (id: string) => choose(toggleItem(selected, id));

  const save = () =>
    void run('save topics', async () => {
      const error = await saveTopics(selected);
      if (error) {
        alert.error(t('preferences.error_state_title'));
        logError(error, 'Error updating user preferences');
        return;
      }
      askConsent(false);
      onSaved();
    });

  const isSensitive = topics.some(
    ({ id, isSpecialCategoryData }) => isSpecialCategoryData && selected.includes(id),
  );
  return {
    ...query,
    selected,
    toggle,
    hasChanged: !haveSameItems(selected, saved),
    isSaving: Boolean(running),
    save,
    /** If the choice includes sensitive topics, asks for consent first, each time. */
    submit: () => (isSensitive ? askConsent(true) : save()),
    isAskingConsent,
    endAsking: () => askConsent(false),
  };
}

export type Preferences = ReturnType<typeof usePreferences>;
