import { initialWindowMetrics } from 'react-native-safe-area-context';

/** With these the first frame needn't wait until the window is measured. */
export const initialMetrics = initialWindowMetrics;
