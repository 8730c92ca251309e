import type { ComponentType } from 'react';

import type { QuestionRecord } from '@contract/content';

import type { Facts } from './pageSequences';

/** The pages of the couple's first question. The host passes them in, as they use features above this one. */
export interface ConversationPages {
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
