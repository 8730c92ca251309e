/** How active a person has been lately, from 0 to 100. */
export interface ConnectionMeter {
  userId: string;
  score: number;
}
export interface ConnectionMeterAnswer {
  userConnectionMeter: ConnectionMeter;
  partnerConnectionMeter: ConnectionMeter;
}
