export { useTabBarOptions } from './useTabBarOptions';
