/** Bugsnag's plugins have no types. */
declare module '@bugsnag/delivery-expo';
declare module '@bugsnag/plugin-expo-app';
declare module '@bugsnag/plugin-react-native-global-error-handler';
declare module '@bugsnag/plugin-react-native-hermes';
declare module '@bugsnag/plugin-react-native-unhandled-rejection';
