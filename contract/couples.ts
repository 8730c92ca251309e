import type { SpecialDate } from './profile';

export type SpecialDateRequest = Pick<SpecialDate, 'title' | 'whenHappened' | 'type' | 'whose'>;

/** The id of the new date. */
export type AddSpecialDateAnswer = string;
