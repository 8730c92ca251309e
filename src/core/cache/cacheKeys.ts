/** Identifies a cached reply: usually the path of the request, or a name that the feature has chosen. */
export type ApiCacheKey = string;

/** Exported by features, so that other code can fetch their data ahead of time. */
export interface PrefetchDescriptor<T = unknown> {
  key: ApiCacheKey;
  fetcher: () => Promise<T>;
}

/** Whether the key belongs to the array of all pages of a list. The pages are also cached one by one. */
export const holdsPages = (key: ApiCacheKey) => key.startsWith('$inf$');

const PAGE_KEY = /^(?:\$inf\$)?@\d[^,]*,([^,]*)/;

/** Returns the key of the list that a page belongs to. Other keys are returned unchanged. */
export const unpaginateKey = (key: ApiCacheKey): ApiCacheKey =>
  PAGE_KEY.exec(key)?.[1]?.replaceAll('"', '') ?? key;

export const unpaginateKeys = (keys: ApiCacheKey[]): ApiCacheKey[] => [
  ...new Set(keys.map(unpaginateKey)),
];
