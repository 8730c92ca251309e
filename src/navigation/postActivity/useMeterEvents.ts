import { useSubscribeToRealtimeNotification } from '@/core/realtime';

import { usePostActivity } from './PostActivityProvider';

/** Subscribes to rises of the connection meter. */
export const useMeterEvents = () =>
  useSubscribeToRealtimeNotification(
    'connectionMeterIncreased',
    usePostActivity().onMeterIncreased,
  );
