import { ConversationType } from '@contract/content';
import type { PackQuestionRecord, QuestionRecord } from '@contract/content';

/** Tells by the type alone; the item is there so that the compiler knows its record afterwards. */
export const isDailyQuestion = (_item: unknown, type: string): _item is QuestionRecord =>
  type === ConversationType.question;

export const isPackQuestion = (_item: unknown, type: string): _item is PackQuestionRecord =>
  type === ConversationType.pack_question;
