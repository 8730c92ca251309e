import { logError } from '@/core/logging';

const KEY = 'reloaded-for-new-build';
/** During a deployment some servers may still have the old build. */
const CHANGE_OVER_MS = 60_000;
const CHECK_AGAIN_MS = 1000;

/** Whether the server has a newer build. Its page names other scripts, since their names contain a hash. */
async function isReplaced() {
  const own = [...document.querySelectorAll('body > script[src]')].map(
    script => script.getAttribute('src') ?? '',
  );
  const response = await fetch('/', { cache: 'no-store' });
  if (!response.ok) return false;
  const page = await response.text();
  return own.length > 0 && !own.every(path => page.includes(path));
}

/**
 * Ignores earlier screens: their fields keep the texts, although the user has gone on. While a dialog or menu is open,
 * all texts count, as the user returns to what is below.
 */
function hasTypedText() {
  const isCovered = document.querySelector('[aria-modal=true]') !== null;
  return [...document.querySelectorAll<HTMLInputElement>('input, textarea')].some(
    field => field.value && (isCovered || !field.closest('[inert], [aria-hidden=true]')),
  );
}

function reloadOnce() {
  if (Date.now() - Number(sessionStorage.getItem(KEY)) < CHANGE_OVER_MS) return;
  sessionStorage.setItem(KEY, String(Date.now()));
  window.location.reload();
}

let isWaiting = false;

async function reloadIfReplaced() {
  if (isWaiting || !navigator.onLine) return;
  isWaiting = true;
  try {
    if (!(await isReplaced())) return;
    // What is typed and not yet sent would be lost.
    while (hasTypedText()) await new Promise(resolve => setTimeout(resolve, CHECK_AGAIN_MS));
    reloadOnce();
  } catch (error) {
    logError(error, 'Could not look for a new build');
  } finally {
    isWaiting = false;
  }
}

/**
 * A new build replaces the scripts that an open app hasn't loaded yet. The app then reloads, and its address
 * brings it back to the same screen.
 */
export const followBuild = () =>
  window.addEventListener('scriptmissing', () => void reloadIfReplaced());
