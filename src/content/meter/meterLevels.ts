/** Below it a meter is low. */
export const METER_LOW_THRESHOLD = 33;
export const METER_MAX_VALUE = 100;

export const isLow = (score: number) => score < METER_LOW_THRESHOLD;

export enum ConnectionMeterStatus {
  BothLow = 'connection-meter.status_modal-both_low',
  UserLow = 'connection-meter.status_modal-user_low',
  PartnerLow = 'connection-meter.status_modal-partner_low',
  BothMax = 'connection-meter.status_modal-both_max',
  UserMax = 'connection-meter.status_modal-user_max',
  PartnerMax = 'connection-meter.status_modal-partner_max',
  Medium = 'connection-meter.status_modal-medium',
}

const { BothLow, UserLow, PartnerLow, BothMax, UserMax, PartnerMax, Medium } =
  ConnectionMeterStatus;

/** What to say of the two meters. A low one matters more than a full one beside it. */
export function meterStatus(user?: number, partner?: number): ConnectionMeterStatus {
  if (user === undefined || partner === undefined) return Medium;
  if (isLow(user)) return isLow(partner) ? BothLow : UserLow;
  if (isLow(partner)) return PartnerLow;
  if (user === METER_MAX_VALUE) return partner === METER_MAX_VALUE ? BothMax : UserMax;
  return partner === METER_MAX_VALUE ? PartnerMax : Medium;
}
