import type { ProfileImage } from '@contract/profile';

import { RouteNames } from './routeNames';
import {
  type RouteActions,
  ConnectionMeterOnboardingScreenPosition,
  type UsTabName,
} from './routeParams';

const METER_PAGES = {
  [ConnectionMeterOnboardingScreenPosition.First]: RouteNames.ConnectionMeterOnboardingFirst,
  [ConnectionMeterOnboardingScreenPosition.Second]: RouteNames.ConnectionMeterOnboardingSecond,
  [ConnectionMeterOnboardingScreenPosition.Third]: RouteNames.ConnectionMeterOnboardingThird,
};

/** The couple itself: pairing, photos, special dates, the connection meter and sharing. */
export const coupleDestinations = ({ navigate, navigateInside, navigateToTab }: RouteActions) => ({
  goToUsTab: (tab: UsTabName = 'profile') => navigateToTab(RouteNames.UsStack, { tab }),
  goToPairing: (source?: string, pairingCode?: string) =>
    navigate(RouteNames.Pairing, { source, pairingCode }),
  goToPhoto: (photo: ProfileImage) => navigate(RouteNames.PhotoDetail, { photo }),
  goToConnectionMeterOnboarding: (
    position: ConnectionMeterOnboardingScreenPosition = ConnectionMeterOnboardingScreenPosition.First,
  ) =>
    navigateInside(RouteNames.ConnectionMeterOnboardingStack, {
      screen: METER_PAGES[position] ?? RouteNames.ConnectionMeterOnboardingThird,
      params: { screen: position },
    }),

  goToDailyQuestionSharing: (questionId: string) =>
    navigate(RouteNames.DailyQuestionSharing, { questionId }),
  goToCoupleGameSharing: (gameId: string) => navigate(RouteNames.CoupleGameSharing, { gameId }),
  goToCoupleActivitySharing: () => navigate(RouteNames.CoupleActivitySharing),
  goToAnniversarySharing: (source?: string) => navigate(RouteNames.AnniversarySharing, { source }),

  goToSetAnniversary: (source?: string) =>
    navigateInside(RouteNames.SpecialDatesStack, {
      screen: RouteNames.SetAnniversary,
      params: { source },
    }),
  goToAddSpecialDate: (source?: string) =>
    navigateInside(RouteNames.SpecialDatesStack, {
      screen: RouteNames.AddSpecialDate,
      params: { source },
    }),
  goToAddOtherSpecialDate: (source?: string, specialDateId?: string) =>
    navigateInside(RouteNames.SpecialDatesStack, {
      screen: RouteNames.AddOtherSpecialDate,
      params: { source, specialDateId },
    }),
  goToAddOtherBirthday: (source?: string, specialDateId?: string) =>
    navigateInside(RouteNames.SpecialDatesStack, {
      screen: RouteNames.AddOtherBirthday,
      params: { source, specialDateId },
    }),
  goToAllSpecialDates: (source?: string) => navigate(RouteNames.AllSpecialDates, { source }),
});
