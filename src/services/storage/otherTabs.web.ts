/**
 * Calls back when another tab has written or removed a key of the store with this id. Returns a function that
 * unsubscribes.
 */
export function onOtherTabsChange(storeId: string, callback: (key: string) => void): () => void {
  const prefix = `${storeId}/`;
  const tell = ({ key }: StorageEvent) => {
    if (key?.startsWith(prefix)) callback(key.slice(prefix.length));
  };
  window.addEventListener('storage', tell);
  return () => window.removeEventListener('storage', tell);
}
