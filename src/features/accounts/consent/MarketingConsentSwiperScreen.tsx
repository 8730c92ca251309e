import type { PageProps } from '@/components';

import { MarketingConsentBase } from './MarketingConsentBase';

/** The question as a page of the onboarding. */
export const MarketingConsentSwiperScreen = ({ next = () => undefined }: Partial<PageProps>) => (
  <MarketingConsentBase source="onboarding" onFinish={next} />
);
MarketingConsentSwiperScreen.displayName = 'MarketingConsent';
