export { AlertContentType, type AlertContents } from './alertContents';
export { useAlert } from './AlertContext';
export { AlertProvider } from './AlertProvider';
export { useShowAlert } from './useShowAlert';
export { useShowErrorAlert } from './useShowErrorAlert';
export { useTrackErrorOpen } from '@/components/errors/ErrorView';
