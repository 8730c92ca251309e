import icons from '@assets/icons.json';

/** The drawing of an icon that isn't in `assets/firstIcons.json`. */
export const lateIcon = (name: string) =>
  (icons as Readonly<Record<string, object | undefined>>)[name];

/** Phones have all of them; only browsers have to load them. */
export const loadLateIcons = async (): Promise<void> => undefined;
