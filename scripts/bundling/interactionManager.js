// All that the navigator's stack takes from React Native as a whole, which would bring everything else along.
export { default as InteractionManager } from 'react-native-web/dist/exports/InteractionManager';
