import { t, type Translate } from '@/core/texts';

/** What stands for somebody where there is no room for the name; whoever has none is "Me", whole. */
export function nameInitial(name?: string | null, translate: Translate = t) {
  const placeholder = translate('conversations.placeholder_username');
  const [first] = name ?? '';
  return first && name !== placeholder ? first.toUpperCase() : placeholder;
}
