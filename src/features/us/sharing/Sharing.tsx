import { useId, useRef, type ReactNode } from 'react';
import { View } from 'react-native';

import {
  Button,
  Column,
  Container,
  FadeIn,
  Gap,
  HeaderButton,
  StatusBar,
  type RemoteImageSource,
} from '@/components';
import { Defs, Path, RadialGradient, Stop, Svg } from '@/components/svg';
import { useTask } from '@/core/hooks';
import { logError } from '@/core/logging';
import { parseInline, type InlineStyle } from '@/core/theme';
import { SharingIcon } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';

import {
  captureSticker,
  shareImage,
  shareToInstagram,
  useShareTargetsInstalled,
  type SharedContent,
} from './shareTargets';
import { SharingBackground } from './SharingBackground';

function InstagramIcon() {
  const colours = useId();
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" aria-hidden>
      <Defs>
        <RadialGradient id={colours} cx="0%" cy="95.106%" r="91.478%">
          <Stop offset="0" stopColor="#FD5" />
          <Stop offset="0.1" stopColor="#FD5" />
          <Stop offset="0.5" stopColor="#FF543E" />
          <Stop offset="1" stopColor="#C837AB" />
        </RadialGradient>
      </Defs>
      <Path
        fillRule="evenodd"
        fill={`url(#${colours})`}
        d="M7 2h10a5 5 0 0 1 5 5v10a5 5 0 0 1-5 5H7a5 5 0 0 1-5-5V7a5 5 0 0 1 5-5Zm0 2a3 3 0 0 0-3 3v10a3 3 0 0 0 3 3h10a3 3 0 0 0 3-3V7a3 3 0 0 0-3-3Zm5 3.5a4.5 4.5 0 1 1 0 9 4.5 4.5 0 0 1 0-9Zm0 2a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5Zm4.8-3.5a1.2 1.2 0 1 1 0 2.4 1.2 1.2 0 0 1 0-2.4Z"
      />
    </Svg>
  );
}

interface Props extends SharedContent {
  /** Its address is also the background of a story. */
  background: Partial<RemoteImageSource>;
  /** Undefined while its data is being loaded. */
  sticker?: ReactNode;
  stickerInline?: InlineStyle;
}

/** Shows a sticker as it will look when shared, with buttons for the different apps. */
export function Sharing({ background, sticker, stickerInline, ...content }: Props) {
  const { goBack } = useScreenNavigation();
  const { loading, hasInstagram } = useShareTargetsInstalled();
  const root = useRef<View>(null);
  const { running, run } = useTask<'sheet' | 'story'>();

  const share = (way: 'sheet' | 'story', handOver: (path?: string) => Promise<unknown>) =>
    void run(way, async () => {
      try {
        await handOver(await captureSticker(root));
      } catch (error) {
        logError(error);
      }
    });

  return (
    <Container fill>
      <StatusBar light />
      <SharingBackground source={background} />
      <FadeIn visible={!loading} inline="f:1">
        <Gap top />
        <Gap height={44} />
        <Column inline="f:1 jc:center">
          {sticker ? (
            // On Android only a view that isn't collapsed can be captured.
            <View ref={root} collapsable={false} style={parseInline(stickerInline)}>
              {sticker}
            </View>
          ) : null}
        </Column>
        <Column inline="mh:20">
          {hasInstagram ? (
            <Button
              whiteDark
              tr="sharing.share_instagram_cta"
              iconComponent={<InstagramIcon />}
              loading={running === 'story'}
              inline="mb:12"
              onPress={() =>
                share('story', path => shareToInstagram(background.uri, path, content))
              }
            />
          ) : null}
          <Button
            whiteDark
            tr="sharing.share_generic_cta"
            iconComponent={<SharingIcon />}
            loading={running === 'sheet'}
            onPress={() =>
              share('sheet', async path => (path ? shareImage(path, content) : undefined))
            }
          />
        </Column>
        <Gap bottom />
      </FadeIn>
      <HeaderButton atop icon="closeIcon" onPress={goBack} />
    </Container>
  );
}
