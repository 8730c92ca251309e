import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Column, Label, Pressable, Row } from '@/components';
import { ModalScope } from '@/components/portal/ModalScope';
import { useSafeDimensions } from '@/core/theme';

import { BannerMotion } from './BannerMotion';
import type { Banner } from './banners';

interface Props {
  banner: Banner;
  visible: boolean;
  hide: () => void;
}

export function BannerView({ banner, visible, hide }: Props) {
  const { title, message, icon, content, textColor, duration, motion = 225 } = banner;
  const { top } = useSafeDimensions();
  const above = banner.besideHeader ? top - 6 : 0;

  useEffect(() => {
    if (!visible || !duration) return;
    const timer = setTimeout(hide, duration);
    return () => clearTimeout(timer);
  }, [visible, duration, hide]);

  const press = () => {
    hide();
    banner.onPress?.();
  };
  const texts = (
    <Row inline="ai:center">
      {icon}
      <Column inline="fs:1">
        <Label callout color={textColor} numberOfLines={2}>
          {title}
        </Label>
        {message ? (
          <Label caption1 color={textColor} numberOfLines={3} inline="mt:2">
            {message}
          </Label>
        ) : null}
      </Column>
    </Row>
  );

  const body = (
    <View role="alert" style={{ paddingTop: top + 12, ...styles.body, ...(above && styles.small) }}>
      {content ?? texts}
    </View>
  );
  const view = (
    <BannerMotion
      visible={visible}
      duration={motion}
      top={above}
      onSwipe={duration ? hide : undefined}
      style={[
        styles.banner,
        above ? styles.card : undefined,
        { backgroundColor: banner.background },
      ]}
    >
      {duration ? (
        <Pressable noFeedback onPress={press}>
          {body}
        </Pressable>
      ) : (
        body
      )}
    </BannerMotion>
  );
  // A banner that stays until it is closed covers the app like a dialog, so it takes the focus as one.
  return duration ? (
    view
  ) : (
    <ModalScope active={visible} onRequestClose={hide} pointerEvents="box-none">
      {view}
    </ModalScope>
  );
}

const styles = StyleSheet.create({
  banner: { position: 'absolute', top: 0, left: 0, right: 0 },
  card: { left: 16, right: 148, borderRadius: 12 },
  small: { paddingTop: 8, paddingBottom: 8, paddingHorizontal: 12 },
  body: { paddingBottom: 16, paddingHorizontal: 20 },
});
