import { localMonitoring } from './localMonitoring';
import type { Monitoring } from './localMonitoring';

export type { Monitoring, MonitoringConfiguration } from './localMonitoring';

export const monitoring: Monitoring = localMonitoring;
