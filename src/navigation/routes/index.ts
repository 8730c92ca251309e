export { keyedScreen } from './keyedScreen';
export { RouteNames, type RouteName } from './routeNames';
export {
  ConnectionMeterOnboardingScreenPosition,
  type PackQuestionTarget,
  type RouteParams,
} from './routeParams';
export {
  useScreenNavigation,
  type ScreenNavigation,
  useParams,
  useSetParams,
} from './useScreenNavigation';
