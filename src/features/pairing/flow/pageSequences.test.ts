import {
  acceptedSequence,
  declinedSequence,
  oldSequence,
  senderSequence,
  type PageName,
} from './pageSequences';

const stranger = { hasName: false, hasPhoto: false, withQuestion: false };
const known = { ...stranger, hasName: true, hasPhoto: true };
const old = { ...stranger, wasInvited: false, isNewUser: false, isAnswered: false };

const asking = { withQuestion: true };
const invited = { ...asking, wasInvited: true };

test.each<[string, PageName[], string]>([
  ['by codes', oldSequence(old), 'intro name photo code complete'],
  ['a known user', oldSequence({ ...old, ...known }), 'intro code complete'],
  [
    'a question, then the codes',
    oldSequence({ ...old, ...asking }),
    'animation question name photo code complete',
  ],
  [
    'the question was answered before',
    oldSequence({ ...old, ...asking, isAnswered: true, hasPhoto: true }),
    'name code complete',
  ],
  [
    'invited, with a question',
    oldSequence({ ...old, ...invited }),
    'intro name photo code complete animation question',
  ],
  [
    'just signed up, invited, with a question',
    oldSequence({ ...old, ...invited, isNewUser: true, hasName: true }),
    'photo code complete animation question',
  ],
  ['inviting', senderSequence(stranger), 'intro name photo code complete'],
  [
    'inviting, with a question',
    senderSequence({ ...known, ...asking }),
    'animation question code complete',
  ],
  [
    'declined, with a question',
    declinedSequence({ ...stranger, ...asking }),
    'intro name photo animation question code complete',
  ],
  ['accepted by a known user', acceptedSequence(known), 'complete'],
  [
    'accepted, with a question',
    acceptedSequence({ ...stranger, ...asking }),
    'complete name photo animation question',
  ],
])('%s', (_, names, expected) => {
  expect(names.join(' ')).toBe(expected);
});
