import { dequal } from 'dequal/lite';
import { useCallback, useEffect, useRef } from 'react';

import { UserApi } from '@/core/api';
import { isAuthenticated } from '@/core/identity';
import { getItem, ItemKeys, onItemUpdate, setItem } from '@/core/settings';
import { onReconnect } from '@/services/network';

import { getCapabilities } from './capabilities';
import type { FeatureRecord } from './features';

/** What the service didn't take is not remembered as sent, and goes out at the next occasion. */
async function reportFeatures(features: FeatureRecord) {
  if (!isAuthenticated()) return;
  if (dequal(features, getItem(ItemKeys.reportedFeatures))) return;
  const { error } = await UserApi.updateCapabilities(getCapabilities(features));
  if (!error) setItem(ItemKeys.reportedFeatures, features);
}

/** Keeps the service informed of what this client can do: at the start, at changes and reconnects. */
export function useCapabilitySync(features: FeatureRecord) {
  const latest = useRef(features);
  const isReporting = useRef(false);

  const report = useCallback(async () => {
    if (isReporting.current) return;
    isReporting.current = true;
    let reported: FeatureRecord;
    do {
      reported = latest.current;
      await reportFeatures(reported);
    } while (reported !== latest.current);
    isReporting.current = false;
  }, []);

  useEffect(() => {
    latest.current = features;
    void report();
  }, [features, report]);
  useEffect(() => onReconnect(report), [report]);
  useEffect(() => onItemUpdate(ItemKeys.reportedFeatures, report), [report]);
}
