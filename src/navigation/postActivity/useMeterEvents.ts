import { useSubscribeToRealtimeNotification } from '@/core/realtime';

import { usePostActivity } from './PostActivityProvider';

/** Hears of the meter's rises while somebody is signed in. */
export const useMeterEvents = () =>
  useSubscribeToRealtimeNotification(
    'connectionMeterIncreased',
    usePostActivity().onMeterIncreased,
  );
