import { useState } from 'react';

import { Column, Container, HeaderButton, Row, ScrollView } from '@/components';
import { useTranslation } from '@/core/texts';
import { useAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';

import { ConversationPreferences } from './ConversationPreferences';
import { ConversationPreferencesButton } from './ConversationPreferencesButton';
import {
  ConversationPreferencesConsentModal,
  ConversationPreferencesModal,
} from './PreferencesModals';
import { usePreferences } from './usePreferences';

/** Lets the user choose the topics for recommended conversations. */
export function ConversationPreferencesScreen() {
  const t = useTranslation();
  const alert = useAlert();
  const { dismiss } = useScreenNavigation();
  const [isExplained, setExplained] = useState(false);
  const preferences = usePreferences(() => {
    alert.info(t('preferences.updated_toast'));
    dismiss();
  });
  return (
    <Container fill inline="bg:@primaryColorLight">
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Row inline="jc:flex-end ph:20 pt:10">
          <HeaderButton
            icon="infoWhiteIcon"
            hitSlop={4}
            onPress={() => setExplained(!isExplained)}
            inline="mr:10"
          />
          <HeaderButton icon="closeIcon" hitSlop={4} onPress={dismiss} />
        </Row>
        <ConversationPreferences withTitle withSuggestTopic preferences={preferences} />
      </ScrollView>
      <Column inline="@bottom">
        <ConversationPreferencesButton preferences={preferences} />
      </Column>
      <ConversationPreferencesModal visible={isExplained} dismiss={() => setExplained(false)} />
      <ConversationPreferencesConsentModal preferences={preferences} />
    </Container>
  );
}
