import { useRoute } from '@react-navigation/native';

import type { RouteName } from './routeNames';
import type { RouteParams } from './routeParams';

const NONE = {};

/** The parameters of the calling screen's route; an empty record when it has none. */
export const useParams = <Name extends RouteName>(): Partial<RouteParams[Name]> =>
  useRoute().params ?? NONE;
