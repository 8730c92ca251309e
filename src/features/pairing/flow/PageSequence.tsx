import { useState, type ComponentType, type ReactElement } from 'react';

import { Swiper, type PageEvent } from '@/components';
import type { QuestionRecord } from '@contract/content';

import type { CodePageProps } from '../code/PartnerPairing';
import { PairingComplete } from '../pages/PairingComplete';
import { PairingIntro } from '../pages/PairingIntro';
import { PairingName } from '../pages/PairingName';
import { PairingPhoto } from '../pages/PairingPhoto';
import { keepPairingDraft, readPairingDraft } from '../usePairingDraft';
import type { Facts, PageName } from './pageSequences';

/** The pages of the couple's first question. The host passes them in, as they use features above this one. */
interface ConversationPages {
  Animation: ComponentType<{ isReceiver: boolean }>;
  Question: ComponentType<{ question: QuestionRecord; canSkip: boolean }>;
}

export interface PairingFlowProps {
  /** What opened the flow. */
  source?: string;
  /** Whether the flow is a modal that can be closed. Otherwise its pages can be skipped. */
  canExit: boolean;
  onFinished: () => void;
  /** False until the user has reached the page that contains the flow. */
  isVisible?: boolean;
  /** Closes the modal without finishing the flow. */
  close?: () => void;
  /** Just signed up. */
  isNewUser?: boolean;
  /** Let the couple begin with a question. */
  showConversation?: boolean;
  question?: QuestionRecord;
  conversationPages?: ConversationPages;
}

/** The props of both versions of the flow. */
export type InnerFlowProps = PairingFlowProps & {
  facts: Facts;
  /** The user's own code. */
  pairingCode: string;
};

/** How the pages of the sequences differ. */
interface PageLook {
  CodePage: ComponentType<CodePageProps>;
  /** Whether the first page is still loading. */
  loading?: boolean;
  /** Pages that can't be skipped, even if the flow can. */
  unskippable?: PageName[];
  /** The partner has sent an invitation or has answered first. */
  isReceiver?: boolean;
}

type Props = PageLook & {
  flow: InnerFlowProps;
  names: PageName[];
  /** Index of the first page with a back button. */
  backFrom?: number;
};

/** Shows pages one after the other. Continuing from the last one ends the flow. */
export function PageSequence({ flow, names, backFrom = 1, ...look }: Props) {
  // A modal is gone after a restart, so there the flow starts from its first page.
  const resumes = !flow.canExit;
  const [reached] = useState(() => (resumes ? readPairingDraft().page : undefined));

  const onPageSelected = ({ index, outOfBound }: PageEvent) => {
    if (outOfBound === 'next') flow.onFinished();
    else if (resumes && index !== undefined) keepPairingDraft({ page: names[index] });
  };

  return (
    <Swiper
      initialIndex={Math.max(
        names.findIndex(name => name === reached),
        0,
      )}
      // No back button on the success page: pairing is done.
      hasBackButton={index => index >= backFrom && names[index] !== 'complete'}
      onPageSelected={onPageSelected}
    >
      {names.map(name => pageElement(name, flow, look))}
    </Swiper>
  );
}

function pageElement(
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
