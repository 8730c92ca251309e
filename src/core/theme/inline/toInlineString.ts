/** Inline texts as keys; those whose condition holds are used. */
interface ConditionMap {
  readonly [inline: string]: boolean | null | undefined;
}

/**
 * A short text such as "br:14 bg:@light @lowShadow", a map from such texts to conditions, or a list
 * of both. Absent entries of a list are left out, so a component can put its caller's value last.
 */
export type InlineStyle = string | ConditionMap | readonly InlineStyle[] | false | null | undefined;

const isList = (inline: object): inline is readonly InlineStyle[] => Array.isArray(inline);

export const toInlineString = (inline: InlineStyle): string | false | null | undefined => {
  if (typeof inline !== 'object' || inline === null) return inline;
  const texts = isList(inline)
    ? inline.filter(Boolean).map(element => toInlineString(element) || '')
    : Object.keys(inline).filter(text => inline[text]);
  return texts.map(text => text.trim()).join(' ');
};
