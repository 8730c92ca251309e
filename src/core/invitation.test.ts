import { extractPairingCode } from './invitation';

test.each([
  ['https://links.example.org/pairing?campaign=mail&pairing_code=ABC&adjust_deeplink_js=1', 'ABC'],
  ['twained://pairing?pairing_code=ABC', undefined],
  ['twained://pairing?a=1&pairing_code=ABC=D', 'ABC'],
  ['twained://pairing?a=1&pairing_code', undefined],
  ['twained://pairing?a=1&pairing_code_of_partner=ABC&pairing_code=DEF', 'ABC'],
])('the code in %s is %s', (link, code) => {
  expect(extractPairingCode(link)).toBe(code);
});
