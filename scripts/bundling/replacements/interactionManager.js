// The stack navigator needs only this from `react-native`, whose index would pull in everything else.
export { default as InteractionManager } from 'react-native-web/dist/exports/InteractionManager';
