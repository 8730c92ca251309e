export * from './meterLevels';
export { useConnectionMeter, useKnownMeter } from './useConnectionMeter';
export { useMeterUpdates } from './useMeterUpdates';
