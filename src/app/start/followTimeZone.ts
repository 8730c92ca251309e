import { AppState } from 'react-native';

/** Enough to replace all 32 periods in the cache of Hermes. */
const MONTHS = 64;

/**
 * Hermes caches the time zone. After a flight, it would go on with the times and the day of the place that the user has
 * left. It only asks the system again for dates that aren't in its cache.
 */
function askForTimeZone() {
  for (let month = 0; month < MONTHS; month += 1)
    new Date(Date.UTC(2028, month)).getTimezoneOffset();
}

/** Call it before anything else listens to the app's state, so that all others get the new time. */
export const followTimeZone = () =>
  void AppState.addEventListener('change', state => {
    if (state === 'active') askForTimeZone();
  });
