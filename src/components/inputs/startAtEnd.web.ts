const started = new WeakSet<HTMLTextAreaElement>();

/**
 * Browsers place the cursor before the text that a field starts with, so it is moved when the field first gets the
 * focus. A press on the text then still moves it to where the press was.
 */
export function startAtEnd(field: unknown) {
  const element = field as HTMLTextAreaElement;
  if (started.has(element)) return;
  started.add(element);
  element.setSelectionRange(element.value.length, element.value.length);
}
