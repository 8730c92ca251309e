import { nativeBuildVersion } from 'expo-application';

import { IconButton, Label, type IconName } from '@/components';
import { useProfile } from '@/core/profile';
import { useSettings, type AppSettings } from '@/core/settings';
import { appVersion } from '@/lib/utils';
import { useAlert } from '@/navigation/alerts';

interface ActionProps {
  text: string;
  icon: IconName;
  onPress: () => void;
}
export const Action = ({ text, icon, onPress }: ActionProps) => (
  <IconButton onlyBottom icon={icon} onPress={onPress}>
    {text}
  </IconButton>
);

export const AGES = ['overrideD0', 'overrideD1', 'overrideD8', 'overrideD14'] as const;
type Flag =
  (typeof AGES)[number] | 'pseudolocalizationEnabled' | 'debugNotifications' | 'debugChat';

interface ToggleProps {
  text: string;
  icon: IconName;
  flag: Flag;
  /** Other settings that change along with this one. */
  others?: Partial<AppSettings>;
  /** The setting's name in the notice about its new state. */
  notice?: string;
}

export function ToggleRow({ text, icon, flag, others, notice }: ToggleProps) {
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

export const NO_AGE = Object.fromEntries(AGES.map(flag => [flag, false]));

/** Makes the satisfaction survey show again. */
export function NpsDebug() {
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

export function AccountFooter() {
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
