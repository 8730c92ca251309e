import type { LinkingOptions, ParamListBase } from '@react-navigation/native';

import { dev } from '@/lib/config';

import { paths } from './paths';

/** Keeps the address in step with the screen, so that a reload comes back to it. */
export const browserAddress: LinkingOptions<ParamListBase> | undefined = {
  // The address of this page itself; there is no other.
  prefixes: [],
  config: paths(dev()) as LinkingOptions<ParamListBase>['config'],
};
