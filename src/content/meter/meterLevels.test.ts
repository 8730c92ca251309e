import { ConnectionMeterStatus, meterStatus } from './meterLevels';

const { BothLow, UserLow, PartnerLow, BothMax, UserMax, PartnerMax, Medium } =
  ConnectionMeterStatus;

test.each([
  [20, 50, UserLow],
  [20, 20, BothLow],
  [100, 20, PartnerLow],
  [50, 100, PartnerMax],
  [100, 99, UserMax],
  [100, 100, BothMax],
  [33, 99, Medium],
  [0, undefined, Medium],
  [undefined, 100, Medium],
])('%s and %s: %s', (user, partner, status) => {
  expect(meterStatus(user, partner)).toBe(status);
});
