/** What covers less than this is no keyboard, but a bar of the browser. */
const LOWEST_KEYBOARD = 100;

/**
 * Makes the page as high as what can be seen of it above the on-screen keyboard. Most browsers do so themselves, as
 * `index.html` asks for it. But older versions of Safari lay the keyboard over the page, and move the page up.
 */
export function stayAboveKeyboard() {
  const { visualViewport: seen } = window;
  if (!seen) return;
  const { documentElement: page, body } = document;

  const fit = () => {
    // Zooming also shows less of the page.
    if (seen.scale !== 1) return;
    const isCovered = window.innerHeight - seen.height > LOWEST_KEYBOARD;
    const height = isCovered ? `${Math.floor(seen.height)}px` : '';
    if (height !== page.style.height) {
      page.style.height = height;
      body.style.height = height;
      // On tablets, the page would begin further down.
      page.style.marginTop = isCovered ? '0px' : '';
      window.dispatchEvent(new Event('resize'));
      // In the new layout, the field may be out of sight.
      requestAnimationFrame(() => document.activeElement?.scrollIntoView({ block: 'nearest' }));
    }
    window.scrollTo(0, 0);
  };
  // Safari may report a change before the new height can be read.
  const fitSoon = () => requestAnimationFrame(fit);
  seen.addEventListener('resize', fitSoon);
  seen.addEventListener('scroll', fitSoon);
}
