import { useSubscribeToRealtimeNotification } from '@/core/realtime';

import { usePostActivity } from './PostActivityProvider';

export const useMeterEvents = () =>
  useSubscribeToRealtimeNotification(
    'connectionMeterIncreased',
    usePostActivity().onMeterIncreased,
  );
