/** How long the keyboard takes to open or close, and a little more. */
const KEYBOARD_MS = 600;

const isWriting = () => document.activeElement?.matches('input, textarea') ?? false;

/**
 * Makes the page end where the on-screen keyboard begins. Most browsers do so themselves, as `index.html` asks for it.
 * But older versions of Safari lay the keyboard over the page, and move the page up.
 */
export function stayAboveKeyboard() {
  const { visualViewport: seen } = window;
  if (!seen) return;
  const { documentElement: page, body } = document;

  const fit = () => {
    // Zooming with two fingers also shows less of the page. The zoom in Safari's menu leaves the scale at almost 1.
    if (seen.scale > 1.01) return;
    // Without a field in use there is no keyboard, although Safari may still report the height above it.
    const isCovered = isWriting() && window.innerHeight - seen.height > 1;
    // On tablets, the page has a margin.
    const top = parseFloat(getComputedStyle(page).marginTop);
    const height = isCovered ? `${Math.floor(seen.height - top)}px` : '';
    if (height !== page.style.maxHeight) {
      page.style.maxHeight = height;
      body.style.maxHeight = height;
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
  // On the home screen and inside other apps, iPhones often report no change at all.
  const fitLater = () => setTimeout(fit, KEYBOARD_MS);
  document.addEventListener('focusin', fitLater);
  document.addEventListener('focusout', fitLater);
}
