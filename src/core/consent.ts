import { analytics, usageAnalytics } from '@/core/analytics';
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
  usageAnalytics.init().catch(logFailure);
}

async function showIOSConsent() {
  if (!ios()) return;
  try {
    await askOnce();
  } catch (error) {
    // The page continues even if this fails.
    logError(error, 'Could not ask for the tracking consent');
  }
  startServices();
}

/** On iOS, asks for permission to track the user, and then starts the services that depend on it. */
export const useShowIOSConsent = () => showIOSConsent;
