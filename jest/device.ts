import { createMemoryStore } from '@/services/storage/keyValueStore';

interface Device {
  stores: Map<string, Map<string, string>>;
}

// A global, because it has to survive `jest.resetModules()`, as a device's storage survives the app.
const device = ((globalThis as { device?: Device }).device ??= { stores: new Map() });

/** The texts that the store with this id holds on the device. */
export function storedTexts(id: string): Map<string, string> {
  const texts = device.stores.get(id) ?? new Map<string, string>();
  device.stores.set(id, texts);
  return texts;
}

export const wipeDevice = () => device.stores.forEach(texts => texts.clear());

export const openStore = (id: string) => createMemoryStore(storedTexts(id));
