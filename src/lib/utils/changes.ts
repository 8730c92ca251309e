/** Maps a list, but returns the same list if no element has changed, to avoid rerenders. */
export function mapChanged<Element>(list: Element[], change: (element: Element) => Element) {
  const changed = list.map(change);
  return changed.some((element, index) => element !== list[index]) ? changed : list;
}

/** Returns a record with the new values, or the same record if none of them is different. */
export function withChanged<Values extends object>(record: Values, values: Partial<Values>) {
  const names = Object.keys(values) as (keyof Values)[];
  return names.some(name => values[name] !== record[name]) ? { ...record, ...values } : record;
}
