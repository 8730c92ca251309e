export { RouteNames, type RouteName } from './routeNames';
export {
  ConnectionMeterOnboardingScreenPosition,
  type DeepLinkMeta,
  type PackQuestionTarget,
  type RouteParams,
  type UsTabName,
} from './routeParams';
export { useScreenNavigation, type ScreenNavigation } from './useScreenNavigation';
export { useParams } from './useParams';
