import { DrawerActions, useNavigation } from '@react-navigation/native';
import { useState, type ReactNode, type ComponentType } from 'react';

import { Container, Gap, TextInput, Footer, ModalSheet, ScrollView, Separator } from '@/components';
import { useFilterAndInvalidateCache } from '@/core/cache';
import { clearSettings, useSettings } from '@/core/settings';
import { Colors } from '@/core/theme';
import { rateApp } from '@/features/today';
import { buildSettings, dev } from '@/lib/config';
import { useAlert } from '@/navigation/alerts';
import { useModalManager } from '@/navigation/modals';
import { useScreenNavigation } from '@/navigation/routes';
import { restart } from '@/services/restart';

import { CacheDebug } from './CacheDebug';
import { AdjustModal, DebugModal } from './dumps';
import { AccountFooter, Action, AGES, NO_AGE, NpsDebug, ToggleRow } from './menuRows';
import { NotificationsTest, PushNotificationsInfo } from './notificationSheets';
import type { SheetProps } from './parts';
import { AmplitudeExperiments, GeoIpData, PreviewContentModal, TogglesModal } from './sheets';
import { UpdateMeterModal } from './UpdateMeterModal';

const CODE_LENGTH = 8;

/** Without a code of exactly eight digits in the build, access is closed. */
const isAccessCode = (text: string, code = buildSettings.DEBUG_DRAWER_ACCESS_CODE ?? '') =>
  /^\d{8}$/.test(code) && text === code;

/** Shows what it guards once the access code has been typed. */
export function AccessGate({ children }: { children: ReactNode }) {
  const [hasAccess, setAccess] = useState(false);
  if (hasAccess) return children;
  return (
    <Container fill inline="p:20">
      <Gap top />
      <TextInput
        secureTextEntry
        keyboardType="number-pad"
        textContentType="password"
        maxLength={CODE_LENGTH}
        accessibilityLabel="Access code"
        onChangeText={text => setAccess(isAccessCode(text))}
      />
    </Container>
  );
}

const CacheSheet = ({ dismiss }: SheetProps) => (
  <ModalSheet expanded swipeDownToDismiss dismiss={dismiss} padding={0} top={60}>
    <CacheDebug />
  </ModalSheet>
);

function Menu() {
  const { saveSettings } = useSettings();
  const { goToGallery } = useScreenNavigation();
  const navigation = useNavigation();
  const { show } = useModalManager();
  const alert = useAlert();
  const deleteCached = useFilterAndInvalidateCache();
  const [Sheet, setSheet] = useState<ComponentType<SheetProps>>();
  const open = (Opened: ComponentType<SheetProps>) => () => setSheet(() => Opened);

  const openGallery = () => {
    goToGallery();
    navigation.dispatch(DrawerActions.closeDrawer());
  };
  const resetApp = async () => {
    await clearSettings();
    await restart('Settings cleared');
  };
  const deleteDiscuss = () => {
    deleteCached(key => key === 'couple_chat_channel_key' || key.startsWith('conversation_'));
    alert.info('Cache cleared');
  };
  const line = <Separator color={Colors.dark} />;

  return (
    <Container fill>
      <ScrollView>
        <Gap top />
        <Action text="Reset App" icon="addReactionIcon" onPress={() => void resetApp()} />
        {line}
        <Action text="Preview content" icon="chatIcon" onPress={open(PreviewContentModal)} />
        <ToggleRow
          text="Pseudo Localization"
          icon="languageIcon"
          flag="pseudolocalizationEnabled"
          notice="Pseudo localization"
        />
        <ToggleRow
          text="Debug Notifications"
          icon="notificationsIcon"
          flag="debugNotifications"
          notice="Debug notifications"
        />
        <ToggleRow text="Debug Chat" icon="chatIcon" flag="debugChat" notice="Debug chat" />
        <Action text="Delete discuss tab cache" icon="chatIcon" onPress={deleteDiscuss} />
        <Action text="Override feature toggles" icon="challengeIcon" onPress={open(TogglesModal)} />
        <Action text="Show Cache Debug" icon="nudgeIcon" onPress={open(CacheSheet)} />
        <Action text="Amplitude Experiments" icon="goalIcon" onPress={open(AmplitudeExperiments)} />
        <Action text="GeoIp" icon="privacyIcon" onPress={open(GeoIpData)} />
        <NpsDebug />
        {line}
        <Action
          text="Push Notifications"
          icon="notificationsIcon"
          onPress={open(PushNotificationsInfo)}
        />
        <Action
          text="Local notifications"
          icon="notificationsIcon"
          onPress={open(NotificationsTest)}
        />
        <Action text="Rate App" icon="starIcon" onPress={() => void rateApp()} />
        <Action text="Open Component Gallery" icon="meIcon" onPress={openGallery} />
        <Action
          text="Show Debug Information"
          icon="commentIcon"
          onPress={() => void show(<DebugModal modalInline="m:0" coverScreen />)}
        />
        <Action
          text="Show Attribution information"
          icon="quizActivityIcon"
          onPress={() => void show(<AdjustModal />)}
        />
        <Action
          text="Reset popups seen"
          icon="appleIcon"
          onPress={() =>
            void saveSettings({ lastRatingShown: 0, applicationRatingSubmitted: false })
          }
        />
        {line}
        <Action
          text="Connection meter"
          icon="heartIcon"
          onPress={() => void show(<UpdateMeterModal modalInline="m:0" />)}
        />
        {AGES.map(flag => (
          <ToggleRow
            key={flag}
            text={flag.replace('override', 'Override ')}
            icon="moreIcon"
            flag={flag}
            others={NO_AGE}
          />
        ))}
        {line}
        <AccountFooter />
        {line}
        <Footer />
      </ScrollView>
      {Sheet ? <Sheet dismiss={() => setSheet(undefined)} /> : null}
    </Container>
  );
}

/** The menu of the debug tools, for users behind an access code. */
export const DebugDrawer = () =>
  dev() ? (
    <Menu />
  ) : (
    <AccessGate>
      <Menu />
    </AccessGate>
  );
