/** Removes the item if the list has it, or else adds it. Returns a new list. */
export const toggleItem = <Item>(items: readonly Item[], item: Item): Item[] =>
  items.includes(item) ? items.filter(other => other !== item) : [...items, item];

/** Whether both lists have the same texts, in any order. */
export const haveSameItems = (some: readonly string[], others: readonly string[]) =>
  [...some].sort().join() === [...others].sort().join();
