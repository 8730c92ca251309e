import type { SupportedLanguages } from '../../contract/profileEnums';
import type { Service } from '../Service';
import type { Couple } from '../state/Couple';
import type { Person } from '../state/Person';

/**
 * One request, with everything that its identity token and headers say. Change `me`, `partner` and
 * `couple` in place: they are stored before the caller gets the answer.
 */
export interface Call<ParameterNames extends string = string> {
  service: Service;
  /** The person that the identity token names. */
  me: Person;
  partner: Person | undefined;
  /** What the two share; a user without a partner has one alone. */
  couple: Couple;
  parameters: Record<ParameterNames, string>;
  query: URLSearchParams;
  language: SupportedLanguages;
  /** Milliseconds since the epoch, on the service's clock. */
  now: number;
  /** The caller's calendar day as "yyyy-MM-dd", which decides what "today" is. */
  day: string;
  /** Under which address the caller reached this service. */
  origin: string;
  /** Runs work that may be lost when the service ends: deleting a file, sending an event to an open app. */
  afterReply: (work: () => void) => void;
}
