import { analytics } from '@/core/analytics';
import { setEmailContactable } from '@/core/outsideServices';
import { answerOnboarding } from '@/core/profile';

const finish = (granted: boolean, source: string) => {
  void setEmailContactable(granted);
  void analytics.track('marketing_consent_result', { granted, source });
};

export async function acceptMarketingConsent(source: string) {
  await answerOnboarding({ consent: true });
  finish(true, source);
}

/** Only tracks the answer: no consent is the default, so the service needn't be told. */
export async function declineMarketingConsent(source: string) {
  finish(false, source);
}
