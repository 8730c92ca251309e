export default async function endAccounts() {
  await (globalThis as { endAccounts?: () => Promise<void> }).endAccounts?.();
}
