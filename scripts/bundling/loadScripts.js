/**
 * Runs in browsers before all other scripts. `files` says where each of them lies, by the names that
 * `planScripts` gives them; those that aren't in the page load here, when a part of the app is first imported.
 */
function loadScripts(files) {
  const running = {};

  const link = (rel, name) =>
    document.head.append(
      Object.assign(document.createElement('link'), { rel, as: 'script', href: files[name] }),
    );

  /** Each runs once, however many parts need it. One that didn't come is asked for again the next time. */
  const run = name =>
    (running[name] ??= new Promise((resolve, reject) => {
      const script = Object.assign(document.createElement('script'), { src: files[name] });
      let isScript = true;
      // For a file that is gone, many servers answer with the page.
      const onError = ({ filename }) => (isScript &&= filename !== script.src);
      const end = hasCome => {
        removeEventListener('error', onError);
        script.remove();
        if (hasCome && isScript) return resolve();
        delete running[name];
        reject(new Error(`Could not load ${files[name]}`));
        dispatchEvent(new Event('scriptmissing'));
      };
      addEventListener('error', onError);
      script.onload = () => end(true);
      script.onerror = () => end(false);
      document.head.append(script);
    }));

  /** All are asked for at once, but each runs only when what it needs is there. */
  async function load(names) {
    const wanted = names.split(' ');
    wanted.filter(name => !running[name]).forEach(name => link('preload', name));
    for (const name of wanted) await run(name);
  }
  // Expo sets its own later, which knows of no script that needs another.
  Object.defineProperty(globalThis, '__loadBundleAsync', { get: () => load, set: () => undefined });

  let stored = {};
  try {
    stored = localStorage;
  } catch {
    // A browser that is told to keep nothing refuses already the question.
  }
  const language = stored['twained-plain-storage/language'] ?? navigator.language;
  const texts = Object.keys(files).find(name => name.startsWith(`${language.slice(0, 2)}-`));
  const isOnboarded = /"onboardingFinished":true/.test(
    stored['twained-settings-storage/SETTINGS_KEY'],
  );
  // A script is named after the parts that need it.
  const isAwaited = name => /(^|-)(app|axios|lottie)(-|$)/.test(name);
  const atOnce = isOnboarded ? Object.keys(files).filter(isAwaited) : [];
  [...(texts ? [texts] : []), ...atOnce].forEach(name => run(name).catch(() => undefined));

  // What hasn't been opened yet comes while the line is idle, and runs when it is opened.
  const isTexts = name => /^..-..$/.test(name);
  const fetchOthers = () =>
    Object.keys(files)
      .filter(name => !running[name] && !isTexts(name))
      .forEach(name => link('prefetch', name));
  if (!navigator.connection?.saveData)
    addEventListener('load', () => setTimeout(fetchOthers, 5000), { once: true });
}
exports.loadScripts = loadScripts;
