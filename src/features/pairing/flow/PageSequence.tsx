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
  /** Over a screen that it can go back to. Otherwise its pages can be skipped. */
  canExit: boolean;
  onFinished: () => void;
  /** False until the user has reached the flow's own page. */
  isVisible?: boolean;
  /** Closes what shows the flow without finishing it. */
  close?: () => void;
  /** Just signed up. */
  isNewUser?: boolean;
  /** Let the couple begin with a question. */
  showConversation?: boolean;
  question?: QuestionRecord;
  conversationPages?: ConversationPages;
}

/** What both flows work with. */
export type InnerFlowProps = PairingFlowProps & {
  facts: Facts;
  /** The user's own code. */
  pairingCode: string;
};

/** Where the sequences differ in what a page looks like. */
interface PageLook {
  CodePage: ComponentType<CodePageProps>;
  /** The first page waits for something. */
  loading?: boolean;
  /** The pages that can't be skipped even where the flow can. */
  unskippable?: PageName[];
  /** The partner has invited the user, or answered before. */
  isReceiver?: boolean;
}

type Props = PageLook & {
  flow: InnerFlowProps;
  names: PageName[];
  /** The first page that leads back, counted from 0. */
  backFrom?: number;
};

/** Pages one after the other; to go on from the last one ends the flow. */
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
      // Going back from the success page would lead to pairing again.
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
