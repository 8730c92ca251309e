export {
  vibrateError,
  vibrateLight,
  vibrateMedium,
  vibrateSuccess,
  vibrateWarning,
} from './haptics';
