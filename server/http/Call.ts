import type { IncomingMessage } from 'node:http';

import type { SupportedLanguages } from '../../contract/profileEnums';
import type { Accounts, Identity } from '../accounts/accountsClient';
import type { ChatClient } from '../chatClient';
import type { PictureStore } from '../pictures/pictureStore';
import type { Couple } from '../state/Couple';
import { type Person, dayOf, languageOf } from '../state/Person';
import { type ServiceState, coupleOf, partnerOf, personOf } from '../state/ServiceState';

/**
 * One request, with everything that its identity token and headers say. Change `me`, `partner` and
 * `couple` in place: they are stored before the caller gets the reply.
 */
export interface Call<ParameterNames extends string = string> {
  service: Service;
  /** The person that the identity token names. */
  me: Person;
  partner: Person | undefined;
  /** The data that both partners share. A user without a partner has a record of their own. */
  couple: Couple;
  parameters: Record<ParameterNames, string>;
  query: URLSearchParams;
  language: SupportedLanguages;
  /** Milliseconds since the epoch, on the service's clock. */
  now: number;
  /** The caller's calendar day as "yyyy-MM-dd", or the later one that they preview. It decides what "today" is. */
  day: string;
  /** An IANA name such as Europe/Berlin. */
  timeZone: string;
  /** How many chat messages the caller hasn't read, by channel id. */
  unread: Record<string, number>;
  /** The address at which the caller reached this service. */
  origin: string;
  /** Runs work that may be lost when the service ends: deleting a file, sending an event to an open app. */
  afterReply: (work: () => void) => void;
}

/** Everything that the routes work with. */
export interface Service {
  readonly state: ServiceState;
  readonly accounts: Accounts;
  readonly pictures: PictureStore;
  /** Absent where no chat service runs. */
  readonly chat: ChatClient | undefined;
  /** The invalid pairing codes that each user has tried lately. */
  readonly wrongCodes: Map<string, { code: string; at: number }[]>;
}

/** Devices may know newer time zones than this machine. */
function knownTimeZone(name: string | undefined) {
  try {
    return new Intl.DateTimeFormat('en', { timeZone: name ?? 'UTC' }).resolvedOptions().timeZone;
  } catch {
    return 'UTC';
  }
}

interface Received {
  request: IncomingMessage;
  identity: Identity;
  parameters: Record<string, string>;
  query: URLSearchParams;
  now: number;
  unread: Call['unread'];
  afterReply: Call['afterReply'];
}

export function callOf(service: Service, { request, identity, ...received }: Received): Call {
  const { headers } = request;
  const me = personOf(service.state, identity.userId, received.now);
  const offset = headers['x-timezone-offset'];
  const hoursWest = offset ? Number(offset) || 0 : me.hoursWest;
  // A preview of a later day moves the offset by whole days, which doesn't change where the person is.
  if (!headers['x-twained-preview']) me.hoursWest = hoursWest;
  return {
    service,
    me,
    partner: partnerOf(service.state, me),
    couple: coupleOf(service.state, me),
    ...received,
    language: languageOf(me, headers['accept-language']),
    day: dayOf({ hoursWest }, received.now),
    timeZone: knownTimeZone(headers['x-timezone']?.toString()),
    origin: `http://${headers.host}`,
  };
}

const MAX_SIZE = 100;

/** The part of a list that the request asks for. */
export function pageOf<Item>({ query }: Call, items: Item[], usualSize = 12): Item[] {
  const asked = (name: string) => Math.max(0, Math.floor(Number(query.get(name)) || 0));
  const size = Math.min(asked('pageSize') || usualSize, MAX_SIZE);
  const start = asked('pageIndex') * size;
  return items.slice(start, start + size);
}
