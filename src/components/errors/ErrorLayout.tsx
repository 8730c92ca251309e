import type { TextKey } from '@/core/texts';

import { Image } from '../images/Image';
import { Column } from '../layout/Column';
import { CTA } from '../onboarding/CTA';
import { Label } from '../text/Label';
import { Illustrations } from './Illustrations';

interface Props {
  illustration: keyof typeof Illustrations;
  titleTr: TextKey;
  bodyTr?: TextKey;
  /** A body that isn't translated. */
  body?: string;
  retry?: () => void;
}

export const ErrorLayout = ({ illustration, titleTr, bodyTr, body, retry }: Props) => (
  <Column inline="ai:center ph:50">
    <Image source={Illustrations[illustration]()} placeholder={false} inline="w:150 h:150" />
    <Label title2 center tr={titleTr} inline="mt:20 mb:10" accessibilityRole="header" />
    <Label caption1 center tr={bodyTr}>
      {body}
    </Label>
    {retry ? (
      <Column inline="mt:20">
        <CTA tr="misc.bug_error_cta" onPress={retry} />
      </Column>
    ) : null}
  </Column>
);
