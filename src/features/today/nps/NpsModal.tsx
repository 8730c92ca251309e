import { useEffect, useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Column, ImageIcon, KeyboardAvoidingView, Row } from '@/components';
import { inertUnless } from '@/components/pagers/SwiperPage';
import { useAnalytics, useTrackOpen } from '@/core/analytics';
import { FeedbackApi } from '@/core/api';
import { useKeyboardShowing } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { useSafeDimensions, useViewport } from '@/core/theme';
import { useAlert, useShowErrorAlert } from '@/navigation/alerts';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';

import { NpsOne, NpsTwo } from './NpsPages';
import { useNpsTracking } from './useNps';

/** The satisfaction survey: how likely the user is to recommend the app, and why. */
export function NpsModal(_: ModalOptionProps) {
  const t = useTranslation();
  const analytics = useAnalytics();
  const { info } = useAlert();
  const showErrorAlert = useShowErrorAlert();
  const { hide } = useModalManager();
  const { width } = useViewport();
  const { bottom } = useSafeDimensions();
  const isKeyboardShowing = useKeyboardShowing();
  const [tracking] = useState(useNpsTracking());
  const [rating, setRating] = useState<number>();
  const [isSending, setSending] = useState(false);
  useTrackOpen('nps_request', tracking);

  const page = useSharedValue(0);
  const hasRated = rating !== undefined;
  useEffect(() => {
    page.set(withTiming(hasRated ? 1 : 0));
  }, [page, hasRated]);
  const pages = useAnimatedStyle(() => ({ transform: [{ translateX: -width * page.get() }] }));

  const { interval, daysFromInstall: days_from_install } = tracking;
  const choose = (score: number) => {
    setRating(score);
    analytics.track('nps_rating', { rating: score, days_from_install, interval });
  };
  const submit = async (text: string) => {
    analytics.track('nps_feedback', { rating, days_from_install, interval });
    if (text && rating !== undefined) {
      setSending(true);
      const { error } = await FeedbackApi.nps({ ...tracking, text, rating });
      setSending(false);
      if (error) return showErrorAlert({ source: 'nps', error });
    }
    info(t('nps.nps_feedback'));
    hide();
  };

  return (
    <KeyboardAvoidingView>
      <Column
        pointerEvents="auto"
        inline="mnh:340 btlr:10 btrr:10 ov:hidden bg:@backgroundColor"
        style={{ paddingBottom: isKeyboardShowing ? 10 : bottom }}
      >
        <Row inline="jc:flex-end p:16">
          <ImageIcon icon="closeIcon" onPress={hide} />
        </Row>
        <Animated.View style={[{ flexDirection: 'row', width: 2 * width, flexGrow: 1 }, pages]}>
          <Column {...inertUnless(!hasRated)} style={{ width }}>
            <NpsOne onContinue={choose} />
          </Column>
          <Column {...inertUnless(hasRated)} style={{ width }}>
            <NpsTwo isSending={isSending} onSubmit={submit} />
          </Column>
        </Animated.View>
      </Column>
    </KeyboardAvoidingView>
  );
}
