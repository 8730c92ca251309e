import { analytics } from '@/core/analytics';
import { setEmailContactable } from '@/core/outsideServices';
import { answerOnboarding } from '@/core/profile';

const finish = (granted: boolean, source: string) => {
  void setEmailContactable(granted);
  void analytics.track('marketing_consent_result', { granted, source });
};

/** The user lets marketing write to them. */
export async function acceptMarketingConsent(source: string) {
  await answerOnboarding({ consent: true });
  finish(true, source);
}

/** Not to agree is where everybody begins, so that the service needs no word of it. */
export async function declineMarketingConsent(source: string) {
  finish(false, source);
}
