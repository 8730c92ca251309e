import type { QuestionMessage } from '@contract/content';

interface Answered {
  messages: QuestionMessage[];
}

/** What becomes of a question, be it of a day or of a pack, by what the user does with its answers. */
export const answerChanges = {
  answer: (text: string, now: Date) => (question: Answered) => ({
    hasUserAnswer: true,
    messages: [...question.messages, { text, fromUser: true, date: now.toISOString() }],
  }),

  edit: (text: string) => (question: Answered) => ({
    messages: question.messages.map(message =>
      message.fromUser ? { ...message, text, edited: true } : message,
    ),
  }),

  /** On the partner's answer. */
  react: (reaction: string) => (question: Answered) => ({
    messages: question.messages.map(message =>
      message.fromUser ? message : { ...message, reaction },
    ),
  }),

  view: () => ({ hasNonViewedAnswer: false }),
};
