import type { AlertContents } from '@/navigation/alerts';

/** What the features draw into their progress banners. */
export const alertContents: AlertContents = {};
