import { t, type Translate } from '@/core/texts';

/** How long the name may be under which the partner sees the user. */
export const NameLength = { Shortest: 2, Longest: 25 } as const;

/** Spaces of all kinds, and what leaves no mark at all. */
const INVISIBLE =
  /[\s\u00AD\u034F\u061C\u115F\u1160\u17B4\u17B5\u180B-\u180F\u200B-\u200F\u202A-\u202E\u2060-\u206F\u2800\u3164\uFE00-\uFE0F\uFFA0]/g;

/** Long enough, with something in it that the partner can see. */
export const isUsableName = (name: string) =>
  name.length >= NameLength.Shortest && name.replace(INVISIBLE, '') !== '';

/** What stands for a user where there is no room for the name; without a name it is "Me", whole. */
export function nameInitial(name?: string | null, translate: Translate = t) {
  const placeholder = translate('conversations.placeholder_username');
  const [first] = name ?? '';
  return first && name !== placeholder ? first.toUpperCase() : placeholder;
}
