export default async function tearDown() {
  await (globalThis as { endFlows?: () => Promise<unknown> }).endFlows?.();
}
