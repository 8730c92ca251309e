import type { LinkingOptions, ParamListBase } from '@react-navigation/native';

/** Phones have no address bar; links reach the app through `openedLinks`. */
export const browserAddress: LinkingOptions<ParamListBase> | undefined = undefined;

/** On phones the modals handle this themselves. */
export const handleBackButton = () => undefined;
