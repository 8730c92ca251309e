import { useEffect, useState } from 'react';

import { Button, Column, Gap, HeaderButton, Label, Lottie, type PageProps } from '@/components';
import { useViewport } from '@/core/theme';
import { StepsGap } from '@/features/shared';
import { useEffectEvent } from '@/lib/hooks';
import halves from '@assets/animations/halves.json';

/** Results that appear immediately would look random. */
const suspense = () => 1000 + Math.floor(Math.random() * 1501);

interface Props extends Partial<PageProps> {
  /** Resolves to whether the answers were sent. */
  send: () => Promise<boolean>;
  leave: () => void;
}

/** Sends all answers, and lets the user retry or give up after a failure. */
export function SendingPage({ send, leave, isVisible, next }: Props) {
  const { width } = useViewport();
  const [attempt, setAttempt] = useState(1);
  const [failed, setFailed] = useState(0);
  const hasFailed = failed === attempt;

  const start = useEffectEvent(async () => {
    if (await send()) setTimeout(() => next?.(), suspense());
    else setFailed(attempt);
  });
  useEffect(() => {
    if (isVisible) void start();
  }, [isVisible, attempt]);

  return (
    <Column inline="f:1 ai:center bg:@backgroundColor">
      <StepsGap />
      <Lottie
        loop
        autoPlay={!hasFailed}
        source={halves}
        style={{ width: width / 2, height: width / 2 }}
      />
      <Label
        title2
        center
        tr={hasFailed ? 'misc.error_page_load_title' : 'weekly-quiz.analysing_body'}
        inline="mxw:200"
      />
      {hasFailed ? (
        <>
          <HeaderButton atop icon="closeIcon" onPress={leave} />
          <Column inline="as:stretch mt:auto mh:20">
            <Button tr="misc.bug_error_cta" onPress={() => setAttempt(attempt + 1)} />
            <Gap bottom />
          </Column>
        </>
      ) : null}
    </Column>
  );
}
SendingPage.displayName = 'Analyzing';
