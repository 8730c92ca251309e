import { useEffect, useRef, useState } from 'react';

import {
  Button,
  Card,
  Container,
  Label,
  ListSystemTableRow,
  StatusBar,
  Toolbar,
} from '@/components';
import { useUserLocale } from '@/core/dates';
import { useProfile } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { useShowInclusivityDisclaimerModal } from '@/features/onboarding';
import { useEffectEvent } from '@/lib/hooks';
import { useAlert } from '@/navigation/alerts';
import { useModalManager } from '@/navigation/modals';
import { useScreenNavigation } from '@/navigation/routes';
import { SupportedLanguages } from '@contract/profile';

const { Title, Caption, Icon } = ListSystemTableRow;

const LANGUAGES = [
  { tag: SupportedLanguages.English, name: 'English', tr: 'settings.language_english' },
  { tag: SupportedLanguages.French, name: 'Français', tr: 'settings.language_french' },
  { tag: SupportedLanguages.German, name: 'Deutsch', tr: 'settings.language_german' },
] as const;
type Language = (typeof LANGUAGES)[number];

interface ModalProps {
  newLanguage: Language;
  switchLanguage: () => Promise<void>;
}

function SwitchLanguageModal({ newLanguage, switchLanguage }: ModalProps) {
  const t = useTranslation();
  const { hide } = useModalManager();
  const [isBusy, setBusy] = useState(false);
  // Read only once, so that the name doesn't change when the language does.
  const [language] = useState(() => t(newLanguage.tr));
  const confirm = async () => {
    setBusy(true);
    await switchLanguage();
    hide();
  };
  return (
    <Card inline="p:20">
      <Label
        title1
        tr="settings.language_confirmation"
        trOptions={{ language }}
        accessibilityRole="header"
      />
      <Label body tr="settings.language_confirmation_warning" inline="mt:10 mb:20" />
      <Button
        tr="settings.language_switch_confirm"
        trOptions={{ language }}
        loading={isBusy}
        onPress={() => void confirm()}
      />
      <Button
        dark
        tr="settings.language_switch_cancel"
        disabled={isBusy}
        inline="mt:10"
        onPress={hide}
      />
    </Card>
  );
}

/** Changes the language without a restart. The partner's language stays the same. */
export function SwitchLanguage() {
  const t = useTranslation();
  const alert = useAlert();
  const { dismiss } = useScreenNavigation();
  const { updateLocale } = useProfile();
  const { languageTag } = useUserLocale();
  const { show } = useModalManager();
  const switched = useRef<SupportedLanguages>(undefined);
  const showDisclaimer = useShowInclusivityDisclaimerModal();

  const onLeave = useEffectEvent(() => {
    if (switched.current) showDisclaimer(switched.current);
  });
  useEffect(() => () => onLeave(), []);

  const choose = (newLanguage: Language) => {
    if (newLanguage.tag === languageTag) return;
    show(
      <SwitchLanguageModal
        newLanguage={newLanguage}
        switchLanguage={async () => {
          if (await updateLocale(newLanguage.tag)) switched.current = newLanguage.tag;
          else alert.error(t('settings.language_error_update'));
        }}
      />,
    );
  };

  return (
    <Container fill>
      <StatusBar dark />
      <Toolbar tr="settings.language_title" back={dismiss} />
      <Label caption1 colorLight tr="settings.language_warning" inline="m:20" />
      {LANGUAGES.map(language => (
        <ListSystemTableRow key={language.tag} onPress={() => choose(language)}>
          <Title>{language.name}</Title>
          <Caption tr={language.tr} />
          {language.tag === languageTag ? <Icon icon="doneIcon" color="primaryColor" /> : null}
        </ListSystemTableRow>
      ))}
    </Container>
  );
}
