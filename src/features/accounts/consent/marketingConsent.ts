import { analytics } from '@/core/analytics';
import { setEmailContactable } from '@/core/outsideServices';
import { answerOnboarding } from '@/core/profile';

const finish = (granted: boolean, source: string) => {
  void setEmailContactable(granted);
  void analytics.track('marketing_consent_result', { granted, source });
};

/** The user agrees to marketing mails. */
export async function acceptMarketingConsent(source: string) {
  await answerOnboarding({ consent: true });
  finish(true, source);
}

/** Users have not agreed by default, so the service needn't be told. */
export async function declineMarketingConsent(source: string) {
  finish(false, source);
}
