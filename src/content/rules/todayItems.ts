import { TodayItemType } from '@contract/content';

/** The feed may hold kinds that this version of the app doesn't know. */
export const isTodayItemType = (type: unknown): type is TodayItemType =>
  typeof type === 'number' && type in TodayItemType;
