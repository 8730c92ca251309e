import { t, type Translate } from '@/core/texts';

/** The allowed length of a user's name. */
export const NameLength = { Shortest: 2, Longest: 25 } as const;

/** All kinds of spaces and other invisible characters. */
const INVISIBLE =
  /[\s\u00AD\u034F\u061C\u115F\u1160\u17B4\u17B5\u180B-\u180F\u200B-\u200F\u202A-\u202E\u2060-\u206F\u2800\u3164\uFE00-\uFE0F\uFFA0]/g;

/** Whether a name is long enough and has at least one visible character. */
export const isUsableName = (name: string) =>
  name.length >= NameLength.Shortest && name.replace(INVISIBLE, '') !== '';

/** The first letter of a name, for places without space for the name. Without a name it is "Me". */
export function nameInitial(name?: string | null, translate: Translate = t) {
  const placeholder = translate('conversations.placeholder_username');
  const [first] = name ?? '';
  return first && name !== placeholder ? first.toUpperCase() : placeholder;
}
