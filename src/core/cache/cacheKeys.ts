/** Names one cached answer: usually the path behind it, or a name of the feature's own. */
export type ApiCacheKey = string;

/** What a feature exports so that others can fill its entry ahead of time. */
export interface PrefetchDescriptor<T = unknown> {
  key: ApiCacheKey;
  fetcher: () => Promise<T>;
}

/** A paged list keeps all its pages once more, under such a key. */
export const holdsPages = (key: ApiCacheKey) => key.startsWith('$inf$');

const PAGE_KEY = /^(?:\$inf\$)?@\d[^,]*,([^,]*)/;

/** The key of the list that a page belongs to; any other key is its own. */
export const unpaginateKey = (key: ApiCacheKey): ApiCacheKey =>
  PAGE_KEY.exec(key)?.[1]?.replaceAll('"', '') ?? key;

export const unpaginateKeys = (keys: ApiCacheKey[]): ApiCacheKey[] => [
  ...new Set(keys.map(unpaginateKey)),
];
