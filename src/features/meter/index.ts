export { ConnectionMeterIcon } from './ConnectionMeterIcon';
export { ConnectionMeterProgress } from './ConnectionMeterProgress';
export { ModalBase } from './ModalBase';
export { TodayConnectionMeterButton } from './TodayConnectionMeterButton';
export { useConnectionMeterStatusModal } from './useConnectionMeterStatusModal';
export { ConnectionMeterOnboardingScreen } from './onboarding/ConnectionMeterOnboardingScreen';
export { FirstSeenOnboardingMeter } from './onboarding/FirstSeenOnboardingMeter';
