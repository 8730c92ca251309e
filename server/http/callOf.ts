import type { IncomingMessage } from 'node:http';

import type { Identity } from '../identity/readToken';
import type { Service } from '../Service';
import { languageOf } from '../state/Person';
import { coupleOf, partnerOf, personOf } from '../state/ServiceState';
import type { Call } from './Call';

const HOUR = 3_600_000;

/** The header gives the hours as they are west of UTC. */
const dayAt = (now: number, hoursWest: string | undefined) =>
  new Date(now - (Number(hoursWest) || 0) * HOUR).toISOString().slice(0, 10);

interface Received {
  request: IncomingMessage;
  identity: Identity;
  parameters: Record<string, string>;
  query: URLSearchParams;
  now: number;
  afterReply: Call['afterReply'];
}

export function callOf(
  service: Service,
  { request, identity, parameters, query, now, afterReply }: Received,
): Call {
  const { headers } = request;
  const me = personOf(service.state, identity.userId, now);
  return {
    service,
    me,
    partner: partnerOf(service.state, me),
    couple: coupleOf(service.state, me),
    parameters,
    query,
    language: languageOf(me, headers['accept-language']),
    now,
    day: dayAt(now, headers['x-timezone-offset']?.toString()),
    origin: `http://${headers.host}`,
    afterReply,
  };
}
