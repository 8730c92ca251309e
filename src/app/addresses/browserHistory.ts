import type { LinkingOptions, NavigationState, ParamListBase } from '@react-navigation/native';

/** Phones have no address bar; links reach the app through `openedLinks`. */
export const browserAddress: LinkingOptions<ParamListBase> | undefined = undefined;

/** Phones have no history of their own either. */
export const watchHistory = () => undefined;
export const rememberScreens = (_state?: NavigationState) => undefined;
