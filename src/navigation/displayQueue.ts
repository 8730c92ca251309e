import { useSyncExternalStore } from 'react';

/** Long enough for every animation that hides an item, and for the second tap of a double tap on the item. */
const LEAVE_MS = 500;

interface Entry<Item> {
  key: number;
  item: Item;
}

/** The entry that is currently shown, including while it appears or disappears. */
interface Displayed<Item> {
  head?: Entry<Item>;
  visible: boolean;
}

/**
 * A queue that shows one item at a time. `onHidden` is called when an item has disappeared and the next one is
 * shown. That doesn't depend on what is rendered, so no item can block the others.
 */
export function createDisplayQueue<Item>(onHidden: (item: Item) => void) {
  let entries: Entry<Item>[] = [];
  let displayed: Displayed<Item> = { visible: false };
  let count = 0;
  const listeners = new Set<() => void>();

  const update = (visible: boolean) => {
    displayed = { head: entries[0], visible };
    listeners.forEach(listener => listener());
  };
  /** Hides the current item. The next one is shown when it has disappeared. */
  const hide = () => {
    const [head] = entries;
    if (!head || !displayed.visible) return;
    update(false);
    setTimeout(() => {
      entries.shift();
      update(entries.length > 0);
      onHidden(head.item);
    }, LEAVE_MS);
  };

  /** Removes items from the queue. If the current one is among them, it is hidden as usual. */
  const dismiss = (isOutdated: (item: Item) => boolean) => {
    const [head, ...waiting] = entries;
    if (!head) return;
    entries = [head, ...waiting.filter(({ item }) => !isOutdated(item))];
    if (isOutdated(head.item)) hide();
    waiting.filter(({ item }) => isOutdated(item)).forEach(({ item }) => onHidden(item));
  };

  return {
    getDisplayed: () => displayed,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Adds an item to the queue. Returns a function that removes only this item. */
    show(item: Item) {
      entries.push({ key: count++, item });
      if (entries.length === 1) update(true);
      return () => dismiss(shown => shown === item);
    },
    hide,
    dismiss,
  };
}

export type DisplayQueue<Item> = ReturnType<typeof createDisplayQueue<Item>>;

export const useDisplayed = <Item>({ subscribe, getDisplayed }: DisplayQueue<Item>) =>
  useSyncExternalStore(subscribe, getDisplayed);
