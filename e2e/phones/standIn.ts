type Values = Record<string | symbol, unknown>;

/** Any result can be awaited, and then is undefined. */
const awaitable = (key: string) => {
  const promise = Promise.resolve();
  return (promise as unknown as Record<string, () => unknown>)[key]!.bind(promise);
};

/**
 * Stands in for any native module, class, function or value. What it has and returns are such stand-ins again,
 * except for those that `known` has by their path, such as `DeviceInfo.getConstants()`.
 */
export function standIn(path: string, known: Values): unknown {
  if (path in known) return known[path];
  const target = function () {} as unknown as Values;
  target.prototype = undefined;
  return new Proxy(target, {
    get(_, key) {
      if (Object.hasOwn(target, key) && target[key] !== undefined) return target[key];
      if (key === Symbol.toPrimitive) return () => '';
      if (key === Symbol.iterator) return () => [].values();
      if (typeof key === 'symbol') return undefined;
      if (['then', 'catch', 'finally'].includes(key))
        return path.endsWith('()') ? awaitable(key) : undefined;
      return (target[key] = standIn(`${path}.${key}`, known));
    },
    has: () => true,
    apply: () => standIn(`${path}()`, known),
    // A class of the app that extends a native one keeps its own methods.
    construct: (_, __, { prototype }) => Object.create(prototype as object) as object,
  });
}
