import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import { z } from 'zod';

import type { AddSpecialDateReply, SpecialDateRequest } from '../../../contract/profileRequests';
import type { Call } from '../../http/Call';
import { Refusal } from '../../http/checks';
import { route, routeWithBody } from '../../http/route';

const Day = z.iso.datetime();

const SpecialDate: z.ZodType<SpecialDateRequest> = z.object({
  title: z.string().trim().min(1).max(200),
  whenHappened: Day,
  type: z.enum(['birthday', 'otherSpecialDate']),
  whose: z.enum(['partner', 'child', 'other']).optional(),
});

function find({ couple, parameters }: Call<'id'>) {
  const date = couple.specialDates.find(({ id }) => id === parameters.id);
  if (!date) throw new Refusal(404, 'There is no such date');
  return date;
}

export const specialDateRoutes = [
  route('PUT', '/couples/startedDating/{day}', ({ couple, me, parameters }) => {
    const { data: day } = Day.safeParse(parameters.day);
    if (!day) throw new Refusal(400, 'The day is no date');
    couple.startedDating = { day, setBy: me.profile.userId };
  }),

  route('DELETE', '/couples/startedDating', ({ couple }) => {
    delete couple.startedDating;
  }),

  /** The same date sent twice, or by both partners, is stored once. */
  routeWithBody('POST', '/couples/specialDates', SpecialDate, ({ couple, me }, date) => {
    const same = couple.specialDates.find(one => isDeepStrictEqual({ ...one, ...date }, one));
    const id = same?.id ?? randomUUID();
    if (!same) couple.specialDates.push({ ...date, id, setBy: me.profile.userId });
    return id satisfies AddSpecialDateReply;
  }),

  routeWithBody('PUT', '/couples/specialDates/{id}', SpecialDate, (call, date) => {
    Object.assign(find(call), date);
  }),

  route('DELETE', '/couples/specialDates/{id}', ({ couple, parameters }) => {
    couple.specialDates = couple.specialDates.filter(({ id }) => id !== parameters.id);
  }),
];
