import { applyMask } from './mask';

const CODE = '[___]{-}[___]';

describe('applyMask', () => {
  test.each([
    [CODE, '', '', ''],
    [CODE, 'AB', 'AB', 'AB'],
    [CODE, 'ABC', 'ABC', 'ABC'],
    [CODE, 'ABC-', 'ABC', 'ABC'],
    [CODE, 'ABC1', 'ABC-1', 'ABC-1'],
    [CODE, 'ABC123', 'ABC-123', 'ABC-123'],
    [CODE, 'ABC-1234', 'ABC-123', 'ABC-123'],
    [CODE, ' abc 123\n', 'abc-123', 'abc-123'],
    ['([__]) [__]', '1234', '(12) 34', '1234'],
  ])('with the mask %s, formats %j', (mask, typed, shown, reported) => {
    expect(applyMask(mask, typed)).toEqual({ shown, reported });
  });
});
