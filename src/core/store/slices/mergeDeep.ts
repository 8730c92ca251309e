import { isRecord } from '../isRecord';

/** Lays the changes over a copy of the record, records within by the same rule. */
export function mergeDeep<T extends object>(record: T, changes: Partial<T>): T {
  const merged = { ...record };
  for (const key of Object.keys(changes) as (keyof T)[]) {
    const [old, changed] = [record[key], changes[key]];
    if (changed === undefined) continue;
    merged[key] =
      isRecord(old) && isRecord(changed) ? mergeDeep(old, changed as typeof old) : changed;
  }
  return merged;
}
