import { useSyncExternalStore, useEffect } from 'react';

import { useEffectEvent } from '@/lib/hooks';

interface Entry<Item> {
  key: number;
  item: Item;
}

/** Who has the screen: the first in line, coming or leaving. */
interface Turn<Item> {
  head?: Entry<Item>;
  visible: boolean;
}

/** Shows one thing after the other. `onLeft` hears of each when it has gone and the next has come. */
export function createTurns<Item>(onLeft: (item: Item) => void) {
  let line: Entry<Item>[] = [];
  let turn: Turn<Item> = { visible: false };
  let count = 0;
  const listeners = new Set<() => void>();

  const update = (visible: boolean) => {
    turn = { head: line[0], visible };
    listeners.forEach(listener => listener());
  };
  /** The one on screen leaves; the next comes when it has gone. */
  const hide = () => {
    if (turn.visible) update(false);
  };

  /** Takes things out of the line; the one on screen leaves as if it were hidden. */
  const dismiss = (isOutdated: (item: Item) => boolean) => {
    const [head, ...waiting] = line;
    if (!head) return;
    line = [head, ...waiting.filter(({ item }) => !isOutdated(item))];
    if (isOutdated(head.item)) hide();
    waiting.filter(({ item }) => isOutdated(item)).forEach(({ item }) => onLeft(item));
  };

  return {
    getTurn: () => turn,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Returns what takes this one away and leaves others alone. */
    show(item: Item) {
      line.push({ key: count++, item });
      if (line.length === 1) update(true);
      return () => dismiss(shown => shown === item);
    },
    hide,
    dismiss,
    hasLeft({ key, item }: Entry<Item>) {
      if (line[0]?.key !== key) return;
      line.shift();
      update(line.length > 0);
      onLeft(item);
    },
  };
}

export type Turns<Item> = ReturnType<typeof createTurns<Item>>;

export const useTurn = <Item>({ subscribe, getTurn }: Turns<Item>) =>
  useSyncExternalStore(subscribe, getTurn);

interface Props {
  visible?: boolean;
  onHidden?: () => void;
}

/** Takes the place of a queued modal while its code loads, and reports itself hidden at once. */
export function Awaited({ visible, onHidden }: Props) {
  const hidden = useEffectEvent(() => onHidden?.());
  useEffect(() => {
    if (!visible) hidden();
  }, [visible]);
  return null;
}
