import type { LinkingOptions, ParamListBase } from '@react-navigation/native';

/** Phones have no address; links from outside come another way. */
export const browserAddress: LinkingOptions<ParamListBase> | undefined = undefined;
