/** Changes a list's elements. Where each stays the same, so does the list. */
export function mapChanged<Element>(list: Element[], change: (element: Element) => Element) {
  const changed = list.map(change);
  return changed.some((element, index) => element !== list[index]) ? changed : list;
}

/** The record with other values. Where none is another, it is the same record. */
export function withChanged<Values extends object>(record: Values, values: Partial<Values>) {
  const names = Object.keys(values) as (keyof Values)[];
  return names.some(name => values[name] !== record[name]) ? { ...record, ...values } : record;
}
