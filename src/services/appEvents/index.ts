import { type AppEvents, localAppEvents } from './localAppEvents';

export type { AppEvents } from './localAppEvents';

export const appEvents: AppEvents = localAppEvents;
