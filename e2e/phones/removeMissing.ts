/** Removes from the app's copy of Node's JavaScript what Hermes lacks, so that the app fails here as it would on phones. */
export function removeMissing(global: typeof globalThis) {
  const remove = (from: object, names: string[]) =>
    names.forEach(name => Reflect.deleteProperty(from, name));
  remove(global, ['Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer']);
  remove(global.Array, ['fromAsync']);
  remove(global.Array.prototype, ['toSorted']);
  remove(global.Map, ['groupBy']);
  remove(global.Object, ['groupBy']);
  remove(global.Intl, ['DisplayNames', 'DurationFormat', 'ListFormat', 'Locale', 'PluralRules']);
  remove(global.Intl, ['RelativeTimeFormat', 'Segmenter']);
  // Methods such as `map`, which all iterators inherit.
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf(new global.Array().values()));
  remove(iterator, Object.getOwnPropertyNames(iterator));
}
