/**
 * Runs in browsers before all other scripts. `files` maps the names that `planScripts` gives to the scripts'
 * addresses. Scripts that aren't in the page are loaded here, when a part of the app is first imported. `engine`
 * is the address of the file that plays the animations, which is larger than any script.
 */
function loadScripts(files, engine) {
  const running = {};

  /** Fetches a file without running it. */
  const prefetch = (href, as = 'script') =>
    new Promise(resolve => {
      const link = document.createElement('link');
      if (link.relList.supports('prefetch')) {
        const settings = { rel: 'prefetch', as, href, onload: resolve, onerror: resolve };
        document.head.append(Object.assign(link, settings));
      } else {
        // Safari ignores such links. An ordinary request puts the file into its cache, too.
        fetch(href, { priority: 'low' })
          .then(reply => reply.blob())
          .then(resolve, resolve);
      }
    });

  /** Runs the script at this address. Resolves to whether the server has sent it. */
  const add = src =>
    new Promise(resolve => {
      const script = Object.assign(document.createElement('script'), { src });
      let isScript = true;
      // Many servers answer a request for a missing file with the HTML page.
      const onError = ({ filename }) => (isScript &&= filename !== script.src);
      const end = hasCome => {
        removeEventListener('error', onError);
        script.remove();
        resolve(hasCome && isScript);
      };
      addEventListener('error', onError);
      script.onload = () => end(true);
      script.onerror = () => end(false);
      document.head.append(script);
    });

  /** A screen needs several scripts, so on a bad line one of them often fails. Each is requested up to three times. */
  async function addPersistently(name) {
    for (let tries = 1; !(await add(files[name])); tries += 1) {
      dispatchEvent(new Event('scriptmissing'));
      if (tries === 3) {
        delete running[name];
        throw new Error(`Could not load ${files[name]}`);
      }
      await new Promise(resolve => setTimeout(resolve, 300 * tries));
    }
  }

  /** Loads a script once, however many parts need it. After a failure, the next call tries again. */
  const run = name => (running[name] ??= addPersistently(name));

  /** In any order, as scripts only define modules. `importLater` runs these when all are there. */
  const load = names => Promise.all(names.split(' ').map(run));
  // Expo later assigns its own loader, which can't handle scripts that need each other. Ignore that.
  Object.defineProperty(globalThis, '__loadBundleAsync', { get: () => load, set: () => undefined });

  let stored = {};
  try {
    stored = localStorage;
  } catch {
    // In a browser with storage switched off, even reading throws.
  }
  const language = stored['twained-plain-storage/language'] ?? navigator.language;
  const texts =
    Object.keys(files).find(name => name.startsWith(`${language.slice(0, 2)}-`)) ?? 'en-US';
  // As soon as the page has loaded, browsers use its language to decide whether to offer a translation.
  document.documentElement.lang = texts;
  const isOnboarded = /"onboardingFinished":true/.test(
    stored['twained-settings-storage/SETTINGS_KEY'],
  );
  // A script's name lists the parts that need it.
  const runParts = (...parts) =>
    Object.keys(files)
      .filter(name => name.split('-').some(part => parts.includes(part)))
      .forEach(name => run(name).catch(() => undefined));
  // The first page of new users has its texts already.
  if (isOnboarded) run(texts).catch(() => undefined);
  runParts(isOnboarded ? 'app' : 'welcome');

  // The other scripts are fetched one by one while the app itself loads nothing, and run when first needed.
  const isTexts = name => /^..-..$/.test(name);
  async function fetchOthers() {
    for (const name of Object.keys(files)) {
      await Promise.allSettled(Object.values(running));
      if (!running[name] && !isTexts(name)) await prefetch(files[name]);
    }
    await prefetch(engine, 'fetch');
  }
  if (!navigator.connection?.saveData)
    addEventListener('load', () => setTimeout(fetchOthers, 5000), { once: true });
}
exports.loadScripts = loadScripts;
