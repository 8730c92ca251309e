export { AlertContentType, type AlertContents } from './banners';
export { useAlert, AlertProvider } from './AlertProvider';
export { useShowAlert, useShowErrorAlert } from './useShowAlert';
export { useTrackErrorOpen } from '@/components/errors/ErrorView';
