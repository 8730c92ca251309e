import { useEffect, useState } from 'react';

import { Label, SegmentedControl } from '@/components';
import { getAttribution } from '@/core/attribution';
import { useProfile } from '@/core/profile';
import { useSettings } from '@/core/settings';
import type { ModalOptionProps } from '@/navigation/modals';
import { trackingConsent, type TrackingConsent } from '@/services/permissions';

import { DebugPage, ObjectValues } from './parts';

/** The profile and the settings as they are stored. */
export function DebugModal(_: ModalOptionProps) {
  const { profile } = useProfile();
  const { settings } = useSettings();
  const [selected, select] = useState(0);
  return (
    <DebugPage title="Debug information">
      <SegmentedControl
        values={['Profile', 'Settings']}
        selectedIndex={selected}
        onChange={select}
        inline="mb:16"
      />
      <ObjectValues>{selected ? settings : profile}</ObjectValues>
    </DebugPage>
  );
}

/** The attribution data: where the installation came from. */
export function AdjustModal(_: ModalOptionProps) {
  const [attribution, setAttribution] = useState<object>({});
  const [status, setStatus] = useState<TrackingConsent>();
  useEffect(() => {
    void getAttribution().then(record => setAttribution(record ?? {}));
    void trackingConsent.getStatus().then(setStatus);
  }, []);
  return (
    <DebugPage title="Adjust">
      <Label body inline="mb:16">{`Tracking Status: ${status ?? 'not known yet'}`}</Label>
      <ObjectValues>{attribution}</ObjectValues>
    </DebugPage>
  );
}
