import { nativeBuildVersion } from 'expo-application';
import { useState, type ComponentType } from 'react';

import {
  Container,
  Footer,
  Gap,
  IconButton,
  Label,
  ModalSheet,
  ScrollView,
  Separator,
  type IconName,
} from '@/components';
import { useFilterAndInvalidateCache } from '@/core/cache';
import { useProfile } from '@/core/profile';
import { clearSettings, useSettings, type AppSettings } from '@/core/settings';
import { Colors } from '@/core/theme';
import { rateApp } from '@/features/today';
import { dev } from '@/lib/config';
import { appVersion } from '@/lib/utils';
import { useAlert } from '@/navigation/alerts';
import { useModalManager } from '@/navigation/modals';
import { useScreenNavigation } from '@/navigation/routes';
import { restart } from '@/services/restart';

import { AccessGate } from './AccessGate';
import { CacheDebug } from './CacheDebug';
import { AdjustModal, DebugModal, UpdateMeterModal } from './dumps';
import { NotificationsTest, PushNotificationsInfo } from './notificationSheets';
import type { SheetProps } from './parts';
import { AmplitudeExperiments, GeoIpData, PreviewContentModal, TogglesModal } from './sheets';

const CacheSheet = ({ dismiss }: SheetProps) => (
  <ModalSheet expanded swipeDownToDismiss dismiss={dismiss} padding={0} top={60}>
    <CacheDebug />
  </ModalSheet>
);

interface ActionProps {
  text: string;
  icon: IconName;
  onPress: () => void;
}
const Action = ({ text, icon, onPress }: ActionProps) => (
  <IconButton onlyBottom icon={icon} onPress={onPress}>
    {text}
  </IconButton>
);

const AGES = ['overrideD0', 'overrideD1', 'overrideD8', 'overrideD14'] as const;
type Flag =
  (typeof AGES)[number] | 'pseudolocalizationEnabled' | 'debugNotifications' | 'debugChat';

interface ToggleProps {
  text: string;
  icon: IconName;
  flag: Flag;
  /** What else changes with it. */
  others?: Partial<AppSettings>;
  /** Names the setting in the notice of its new state. */
  notice?: string;
}

function ToggleRow({ text, icon, flag, others, notice }: ToggleProps) {
  const { settings, saveSettings } = useSettings();
  const alert = useAlert();
  const isOn = Boolean(settings[flag]);
  const toggle = () => {
    void saveSettings({ ...others, [flag]: !isOn });
    if (notice) alert.info(`${notice} is ${isOn ? 'off' : 'on'}`);
  };
  return (
    <IconButton onlyBottom icon={icon} toggle={{ toggled: isOn, onToggle: toggle }}>
      {text}
    </IconButton>
  );
}

const NO_AGE = Object.fromEntries(AGES.map(flag => [flag, false]));

/** Has the survey show once more. */
function NpsDebug() {
  const { settings, saveSettings } = useSettings();
  const alert = useAlert();
  const override = () => {
    void saveSettings({ npsOverride: true, npsLastShown: undefined });
    alert.info('Nps modal will show once');
  };
  return (
    <IconButton
      onlyBottom
      icon="appleIcon"
      toggle={{ toggled: Boolean(settings.npsOverride), onToggle: override }}
    >
      Override NPS
    </IconButton>
  );
}

function AccountFooter() {
  const { userId, created } = useProfile().profile;
  const hasEngine = 'HermesInternal' in globalThis;
  return (
    <>
      <Label caption1Bold inline="mt:16 mh:20">
        User Id:
      </Label>
      <Label caption1 selectable inline="mh:20">
        {userId}
      </Label>
      <Label caption1Bold inline="mt:8 mh:20">
        User created:
      </Label>
      <Label caption1 inline="mh:20">
        {new Date(created).toDateString()}
      </Label>
      <Label caption1 inline="mt:8 mh:20">
        {[appVersion(), nativeBuildVersion].filter(Boolean).join(' - ')}
      </Label>
      <Label caption1 inline="mh:20">{`Hermes ${hasEngine ? 'enabled' : 'disabled'}`}</Label>
    </>
  );
}

function Menu() {
  const { saveSettings } = useSettings();
  const { goToGallery } = useScreenNavigation();
  const { show } = useModalManager();
  const alert = useAlert();
  const deleteCached = useFilterAndInvalidateCache();
  const [Sheet, setSheet] = useState<ComponentType<SheetProps>>();
  const open = (Opened: ComponentType<SheetProps>) => () => setSheet(() => Opened);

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
        <Action text="Open Component Gallery" icon="meIcon" onPress={goToGallery} />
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
