/** Opens the app as a browser would, so that the first look at it needn't wait for the bundler. */
export async function loadApp(address: string): Promise<void> {
  const [, script] = /<script src="([^"]+)"/.exec(await readWhenReady(address)) ?? [];
  if (!script) throw new Error(`${address} doesn't carry the app`);
  const bundle = await fetch(new URL(script, address));
  if (!bundle.ok) throw new Error(messageIn(await bundle.text()));
  await bundle.arrayBuffer();
}

async function readWhenReady(address: string): Promise<string> {
  for (;;) {
    const page = await fetch(address).catch(() => undefined);
    if (page?.ok) return page.text();
    await new Promise(resolve => setTimeout(resolve, 100));
  }
}

const messageIn = (failure: string): string => {
  try {
    return (JSON.parse(failure) as { message: string }).message;
  } catch {
    return failure;
  }
};
