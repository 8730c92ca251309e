/** What a user wants of some fields while the service hasn't agreed yet. */
interface Wishes<Fields> {
  /** What the service holds, as far as is known. */
  agreed: Fields;
  latest: symbol;
  sent: Promise<unknown>;
}

/** Outlives the screens: a press counts although its screen has closed. */
const open = new Map<string, Wishes<unknown>>();

interface Outcome<Result, Fields> {
  /** Of what was sent last: a wish that another one follows shares its fate. */
  result?: Result;
  agreed: Fields;
  isLatest: boolean;
}

/**
 * Sends one wish after the other, of several that wait only the last: quick presses end with what
 * the user saw last.
 */
export async function sendInTurn<Fields, Result>(
  name: string,
  { before, wished }: { before: Fields; wished: Fields },
  send: () => Promise<Result>,
  isAgreed: (result: Result) => boolean,
): Promise<Outcome<Result, Fields>> {
  const known = open.get(name) as Wishes<Fields> | undefined;
  const wishes = known ?? { agreed: before, latest: Symbol(), sent: Promise.resolve() };
  const own = Symbol(name);
  wishes.latest = own;
  open.set(name, wishes);

  const sent = wishes.sent.then(() => (wishes.latest === own ? send() : undefined));
  wishes.sent = sent.catch(() => undefined);
  const reply = await sent;
  const { agreed } = wishes;
  if (reply !== undefined && isAgreed(reply)) wishes.agreed = wished;
  if (wishes.latest !== own)
    return { result: (await wishes.sent) as Result | undefined, agreed, isLatest: false };
  open.delete(name);
  return { result: reply, agreed, isLatest: true };
}
