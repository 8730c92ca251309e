import { analytics, firebaseAnalytics } from '@/core/analytics';
import { logError } from '@/core/logging';
import { facebook } from '@/core/outsideServices';
import { ios } from '@/lib/config';
import { trackingConsent } from '@/services/permissions';

async function askOnce() {
  const status = await trackingConsent.getStatus();
  if (status !== 'NotAsked') {
    analytics.track('consent_request', { asked: false, not_asked_reason: status });
    return;
  }
  analytics.track('consent_request', { asked: true });
  const granted = await trackingConsent.ask();
  analytics.track('consent_result', { granted });
}

/** Both read the consent themselves, and run in the background. */
function startServices() {
  const logFailure = (error: unknown) => logError(error, 'Could not start after the consent');
  facebook.init().catch(logFailure);
  firebaseAnalytics.init().catch(logFailure);
}

async function showIOSConsent() {
  if (!ios()) return;
  try {
    await askOnce();
  } catch (error) {
    // The page that asks goes on all the same.
    logError(error, 'Could not ask for the tracking consent');
  }
  startServices();
}

/** iOS asks whether the app may follow the user elsewhere, before what depends on it starts. */
export const useShowIOSConsent = () => showIOSConsent;
