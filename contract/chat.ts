export interface ChatTokenAnswer {
  userToken: string;
}
export interface RegisterDeviceRequest {
  token: string;
}
export interface RegisterDeviceAnswer {
  success: boolean;
}
export interface ChannelIdAnswer {
  channelId: string;
}
export interface CoupleChannelAnswer {
  /** Begins with "twncht". */
  legacyChannelId: string;
}
export interface ConversationChannelsAnswer {
  coupleId: string;
  /** Missing while the couple's conversation channels are still being made. */
  completedAt?: string;
}
