export * from './meterLevels';
export { useConnectionMeter, useKnownMeter, useMeterUpdates } from './useConnectionMeter';
