import { useState } from 'react';

import { Button, Column, Label, Row, Switch, TextInput } from '@/components';
import { useProfile } from '@/core/profile';
import { useSettings } from '@/core/settings';
import { useDebugExperiments, useDebugFeatureToggleOverrides } from '@/core/toggles';
import { useAlert } from '@/navigation/alerts';
import { Experiments, type ExperimentFeature } from '@/services/experiments';
import { restart } from '@/services/restart';

import { DebugSheet, type SheetProps } from './parts';

/** After a change the app has to restart, since the requests' headers are created only once. */
function usePreview(dismiss: () => void) {
  const { settings, saveSettings } = useSettings();
  const alert = useAlert();
  const set = async (days: number, text?: string) => {
    if (text) {
      dismiss();
      alert.info(text);
    }
    await saveSettings({ previewConversationsOffset: days });
    await restart('Preview changed');
  };
  return { days: settings.previewConversationsOffset, set };
}

/** Has the service answer with the content of a later day. */
export function PreviewContentModal({ dismiss }: SheetProps) {
  const { days, set } = usePreview(dismiss);
  const [text, setText] = useState(String(days));
  const chosen = parseInt(text, 10);
  const toggle = () => void (days ? set(0, 'Conversations preview disabled') : set(7));
  return (
    <DebugSheet dismiss={dismiss}>
      <Row inline="jc:space-between mv:16">
        <Label body>Enable preview</Label>
        <Switch isChecked={days > 0} onChange={toggle} accessibilityLabel="Enable preview" />
      </Row>
      {days > 0 ? (
        <>
          <Label body>{`Number of days: ${days}`}</Label>
          <Label body inline="mt:16">
            New number of days (1-30):
          </Label>
          <TextInput value={text} onChangeText={setText} keyboardType="number-pad" />
          <Button
            disabled={!(chosen >= 1 && chosen <= 30)}
            inline="mt:16 as:center"
            onPress={() => void set(chosen, `Conversations preview set to ${chosen} days`)}
          >
            Confirm
          </Button>
        </>
      ) : null}
    </DebugSheet>
  );
}

export const searchByTerm = (name: string, term: string) =>
  name.toLowerCase().includes(term.toLowerCase());

/** Overrides toggles and experiments on this device. */
export function TogglesModal({ dismiss }: SheetProps) {
  const { features, override, reset } = useDebugFeatureToggleOverrides();
  const [term, setTerm] = useState('');
  const names = (Object.keys(features) as (keyof typeof features)[])
    .filter(name => searchByTerm(name, term))
    .sort();
  return (
    <DebugSheet dismiss={dismiss}>
      <Button short inline="as:flex-end" onPress={() => void reset()}>
        Reset
      </Button>
      <TextInput
        value={term}
        onChangeText={setTerm}
        placeholder="Feature toggle name"
        autoCapitalize="none"
      />
      {names.map(name => (
        <Row key={name} inline="jc:space-between pv:8">
          <Label caption1 inline="f:1">
            {name}
          </Label>
          <Switch
            isChecked={Boolean(features[name])}
            accessibilityLabel={name}
            onChange={() => void override(name, !features[name])}
          />
        </Row>
      ))}
    </DebugSheet>
  );
}

/** The user's experiments before any override. */
export function AmplitudeExperiments({ dismiss }: SheetProps) {
  const experiments = Object.entries(useDebugExperiments()) as [ExperimentFeature, boolean][];
  const active = experiments.filter(([, isOn]) => isOn);
  return (
    <DebugSheet dismiss={dismiss}>
      <Label bodyBold inline="mt:16">{`Total active experiments: ${active.length}`}</Label>
      {active.map(([feature]) => (
        <Label key={feature} caption1 inline="pv:4">
          {Experiments[feature]}
        </Label>
      ))}
      <Label bodyBold inline="mt:20">
        {'As "Features" (w/o overrides)'}
      </Label>
      {experiments.map(([feature, isOn]) => (
        <Row key={feature} inline="jc:space-between pv:4">
          <Label caption1>{feature}</Label>
          <Label caption1>{String(isOn)}</Label>
        </Row>
      ))}
    </DebugSheet>
  );
}

export function GeoIpData({ dismiss }: SheetProps) {
  const { firstCountry, firstRegion } = useProfile().profile.geoLocation ?? {};
  return (
    <DebugSheet dismiss={dismiss}>
      <Column inline="mv:16">
        <Label body>{`Country: ${firstCountry || 'not found'}`}</Label>
        <Label body>{`Region: ${firstRegion || 'not found'}`}</Label>
      </Column>
    </DebugSheet>
  );
}
