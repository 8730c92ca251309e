import { localMonitoring } from './localMonitoring';
import type { Monitoring } from './monitoring';

export type { Monitoring, MonitoringConfiguration } from './monitoring';

export const monitoring: Monitoring = localMonitoring;
