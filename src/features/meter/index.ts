export { ConnectionMeterIcon } from './ConnectionMeterIcon';
export { ConnectionMeterProgress } from './ConnectionMeterProgress';
export { useConnectionMeterStatusModal } from './ConnectionMeterStatusModal';
export { ModalBase } from './ModalBase';
export { TodayConnectionMeterButton } from './TodayConnectionMeterButton';
export { ConnectionMeterOnboardingScreen } from './onboarding/ConnectionMeterOnboardingScreen';
export { FirstSeenOnboardingMeter } from './onboarding/FirstSeenOnboardingMeter';
