import type { BrowserContext, CDPSession } from 'playwright-core';

/**
 * On a machine without a network, Chromium reports to be offline, so the app would wait for a connection. This function
 * lets the pages of a context report to be online until a test calls `context.setOffline(true)`.
 *
 * Don't detach any session from a page. The page would then report the state of the machine again.
 */
export function keepOnline(context: BrowserContext) {
  const newPage = context.newPage.bind(context);
  const setOffline = context.setOffline.bind(context);
  const sessions = new Set<CDPSession>();
  let offline = false;

  // A throughput of 0 limits nothing. But with -1, the usual value for no limit, Chromium ignores `offline: false`.
  const report = (browser: CDPSession) =>
    browser.send('Network.emulateNetworkConditions', {
      offline,
      latency: 0,
      downloadThroughput: 0,
      uploadThroughput: 0,
    });

  context.newPage = async () => {
    const page = await newPage();
    const browser = await context.newCDPSession(page);
    sessions.add(browser);
    page.once('close', () => sessions.delete(browser));
    await report(browser);
    return page;
  };
  context.setOffline = async isOffline => {
    await setOffline(isOffline);
    offline = isOffline;
    await Promise.all([...sessions].map(report));
  };
}
