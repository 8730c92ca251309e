import { nativeBuildVersion } from 'expo-application';
import { useState } from 'react';

import {
  Container,
  Filler,
  Footer,
  IconButton,
  Label,
  Loading,
  openLink,
  ScrollView,
  StatusBar,
  Toolbar,
  type IconName,
} from '@/components';
import { useClipboard } from '@/core/hooks';
import { useCurrentPairing, useProfile } from '@/core/profile';
import type { TextKey } from '@/core/texts';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import { DebugDrawerToggle } from '@/features/shared';
import { ios, SOCIAL_PAGES } from '@/lib/config';
import { getCountryCode } from '@/lib/locale';
import { appVersion } from '@/lib/utils';
import { useAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';
import { biometrics } from '@/services/biometrics';
import { helpCentreService } from '@/services/helpCentre';
import { permissions } from '@/services/permissions';

import { useLogOut } from './useLogOut';
import { useSupport } from './useSupport';

interface Item {
  tr: TextKey;
  icon: IconName;
  onPress: () => void;
  isShown?: boolean;
}

const Section = ({ title, items }: { title: TextKey; items: Item[] }) => (
  <>
    <Label title2 tr={title} accessibilityRole="header" inline="mh:20 mt:30 mb:10" />
    {items
      .filter(({ isShown = true }) => isShown)
      .map(({ tr, icon, onPress }) => (
        <IconButton key={tr} onlyBottom tr={tr} icon={icon} onPress={onPress} />
      ))}
  </>
);

/** The countries in which the counselling partner works. */
const WITH_COUNSELLING = ['GB', 'UK'];

function useSections(): Record<'account' | 'preferences' | 'help' | 'more', Item[]> {
  const t = useTranslation();
  const to = useScreenNavigation();
  const alert = useAlert();
  const { isTwained } = useCurrentPairing();
  const { userId } = useProfile().profile;
  const { hasLocalisation } = useFeatures();
  const { setClipboard } = useClipboard();
  const openSupport = useSupport();
  const [hasCounselling] = useState(() => WITH_COUNSELLING.includes(getCountryCode() ?? ''));

  const copyId = async () => {
    if (await setClipboard(userId)) alert.info(t('settings.id_copied'));
  };
  const { instagram, tiktok } = SOCIAL_PAGES;

  return {
    account: [
      {
        tr: 'settings.pair_cta',
        icon: 'partnerPairingIcon',
        onPress: () => to.goToPairing('settings'),
        isShown: !isTwained,
      },
      { tr: 'settings.about_you', icon: 'profileIcon', onPress: to.goToAboutYou },
      {
        tr: 'settings.about_your_relationship',
        icon: 'relationshipIcon',
        onPress: to.goToAboutYourRelationship,
      },
    ],
    preferences: [
      {
        tr: 'settings.notification_preferences',
        icon: 'notificationsIcon',
        onPress: to.goToNotificationPreferences,
      },
      {
        tr: 'settings.language',
        icon: 'languageIcon',
        // iPhones keep the language of each app in the system's own settings.
        onPress: ios() ? () => void permissions.openSettings() : to.goToSwitchLanguage,
        isShown: hasLocalisation,
      },
      {
        tr: 'settings.screen_lock',
        icon: 'unlockIcon',
        onPress: to.goToScreenLock,
        isShown: biometrics.isAvailable(),
      },
    ],
    help: [
      {
        tr: 'settings.support',
        icon: 'questionActivityIcon',
        onPress: openSupport,
        isShown: helpCentreService.isAvailable(),
      },
      { tr: 'settings.id', icon: 'copyIcon', onPress: () => void copyId() },
    ],
    more: [
      {
        tr: 'settings.instagram',
        icon: 'instagramIcon',
        onPress: () => openLink(instagram ?? ''),
        isShown: Boolean(instagram),
      },
      {
        tr: 'settings.tiktok',
        icon: 'tiktokIcon',
        onPress: () => openLink(tiktok ?? ''),
        isShown: Boolean(tiktok),
      },
      {
        tr: 'settings.find_counselling',
        icon: 'counsellingIcon',
        onPress: to.goToKindora,
        isShown: hasCounselling,
      },
      { tr: 'settings.terms', icon: 'termsIcon', onPress: to.goToTerms },
      { tr: 'settings.privacy', icon: 'privacyIcon', onPress: to.goToPrivacy },
    ],
  };
}

export function SettingsMain() {
  const { goBack } = useScreenNavigation();
  const { account, preferences, help, more } = useSections();
  const { isLoggingOut, askToLogOut } = useLogOut();
  return (
    <Container fill>
      <StatusBar dark />
      <Toolbar tr="settings.title" back={goBack} />
      <ScrollView>
        <Section title="settings.section_account" items={account} />
        <Section title="settings.section_preferences" items={preferences} />
        <Section title="settings.section_help" items={help} />
        <Section title="settings.section_more" items={more} />
        <Filler height={30} />
        <IconButton tr="settings.log_out" icon="logoutIcon" onPress={askToLogOut} />
        <DebugDrawerToggle>
          <Label caption2Semibold center color={Colors.textColorLightest} inline="mt:20 o:0.6">
            {[appVersion(), nativeBuildVersion].filter(Boolean).join(' - ')}
          </Label>
        </DebugDrawerToggle>
        <Footer />
      </ScrollView>
      {isLoggingOut ? <Loading fill /> : null}
    </Container>
  );
}
