import type { ComponentType, ReactElement } from 'react';

import type { CodePageProps } from '../code/PartnerPairing';
import { PairingComplete } from '../pages/PairingComplete';
import { PairingIntro } from '../pages/PairingIntro';
import { PairingName } from '../pages/PairingName';
import { PairingPhoto } from '../pages/PairingPhoto';
import type { InnerFlowProps } from './flowProps';
import type { PageName } from './pageSequences';

/** Where the sequences differ in what a page looks like. */
export interface PageLook {
  CodePage: ComponentType<CodePageProps>;
  /** The first page waits for something. */
  loading?: boolean;
  /** The pages that can't be skipped even where the flow can. */
  unskippable?: PageName[];
  /** The partner has invited the user, or answered before. */
  isReceiver?: boolean;
}

export function pageElement(
  name: PageName,
  flow: InnerFlowProps,
  { CodePage, loading = false, unskippable = [], isReceiver = false }: PageLook,
): ReactElement | null {
  const { canExit, onFinished, pairingCode, question, conversationPages } = flow;
  const skip = canExit || unskippable.includes(name) ? undefined : onFinished;
  switch (name) {
    case 'intro':
      return <PairingIntro key={name} loading={loading} onSkip={skip} />;
    case 'name':
      return <PairingName key={name} />;
    case 'photo':
      return <PairingPhoto key={name} skipPosition={canExit ? 'secondary-cta' : 'top-right'} />;
    case 'code':
      return <CodePage key={name} code={pairingCode} onNext={skip} />;
    case 'complete':
      return <PairingComplete key={name} showNext />;
    case 'animation':
      return conversationPages ? (
        <conversationPages.Animation key={name} isReceiver={isReceiver} />
      ) : null;
    case 'question':
      return conversationPages && question ? (
        <conversationPages.Question key={name} question={question} canSkip={false} />
      ) : null;
  }
}
