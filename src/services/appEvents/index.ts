import type { AppEvents } from './appEvents';
import { localAppEvents } from './localAppEvents';

export type { AppEvents } from './appEvents';

export const appEvents: AppEvents = localAppEvents;
