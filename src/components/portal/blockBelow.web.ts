const blocked = new WeakMap<Element, number>();

const block = (element: Element, change: 1 | -1) => {
  const count = (blocked.get(element) ?? 0) + change;
  blocked.set(element, count);
  element.toggleAttribute('inert', count > 0);
};

/**
 * Takes focus, clicks and screen readers away from everything inside `host` that lies below `layer`.
 * Counted, because dialogs over one another may close in any order.
 */
export function blockBelow(layer: Element, host: Element | null): () => void {
  const below: Element[] = [];
  for (let node: Element | null = layer; node && node !== host; node = node.parentElement) {
    for (let other = node.previousElementSibling; other; other = other.previousElementSibling) {
      below.push(other);
    }
  }
  below.forEach(element => block(element, 1));
  return () => below.forEach(element => block(element, -1));
}
