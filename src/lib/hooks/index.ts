export { useEffectEvent } from './useEffectEvent';
