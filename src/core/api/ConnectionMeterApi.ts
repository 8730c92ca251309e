import { get } from '@/core/requests';
import type { ConnectionMeterAnswer } from '@contract/connectionMeter';

export const ConnectionMeterApi = {
  data: () => get<ConnectionMeterAnswer>('/connectionMeter'),
};
