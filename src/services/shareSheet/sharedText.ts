export interface SharedText {
  message: string;
  title: string;
}

/** `copied` where there is no sheet and the text went to the clipboard instead. */
export type ShareOutcome = 'shown' | 'copied';
