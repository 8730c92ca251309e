/**
 * Calls back when another tab has written or removed a key of the store with this id. Returns a function that
 * unsubscribes.
 */
export function onOtherTabsChange(storeId: string, callback: (key: string) => void): () => void {
  const prefix = `${storeId}/`;
  const onStorage = ({ key }: StorageEvent) => {
    if (key?.startsWith(prefix)) callback(key.slice(prefix.length));
  };
  window.addEventListener('storage', onStorage);
  return () => window.removeEventListener('storage', onStorage);
}
