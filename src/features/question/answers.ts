import type { QuestionMessage } from '@contract/content';

export interface DisplayedAnswer extends QuestionMessage {
  /** The partner's, as long as the user's own isn't known to have arrived. */
  locked: boolean;
}

/** The two answers; whatever follows belongs to the chat. */
export const processMessages = (messages: QuestionMessage[], hasUserAnswer: boolean) =>
  messages.slice(0, 2).map((message): DisplayedAnswer => {
    const locked = !message.fromUser && !(hasUserAnswer && message.text);
    return { ...message, locked, text: locked ? '' : message.text };
  });
