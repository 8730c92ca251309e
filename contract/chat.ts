import type { NotificationType } from './contentEnums';

export interface ChatTokenReply {
  userToken: string;
}
/** From now on the device gets the chat's pushes for this user only, even if its former user was never signed out. */
export interface RegisterDeviceRequest {
  token: string;
}
export interface RegisterDeviceReply {
  success: boolean;
}
export interface ChannelIdReply {
  channelId: string;
}
export interface CoupleChannelReply {
  /** Begins with "twncht". */
  legacyChannelId: string;
}
export interface ConversationChannelsReply {
  coupleId: string;
  /** Missing while the couple's conversation channels are still being made. */
  completedAt?: string;
}

/** A notification's texts for one of the two partners. */
export interface NotificationView {
  title?: string;
  heading?: string;
  body?: string;
}

/** An activity of one partner, carried by a chat message that only the server can write. */
export interface RelatedNotification {
  type?: NotificationType;
  /** Shown to the partner of the user who acted; `userTitle` is shown to the user who acted. */
  title?: string;
  userTitle?: string;
  heading?: string;
  body?: string;
  image?: string;
  /** "nudge" when the partner is asked to join in. */
  source?: string;
  /** Id of the item that a tap opens; for a question from a pack, the pack's id. */
  actionId?: string;
  extras?: {
    authorImage?: string;
    blurHash?: string;
    color?: { hex: string };
    packQuestionId?: string | null;
    questionIndex?: number | null;
  };
  /** If present, replaces all texts that the user who acted would see. */
  user?: NotificationView;
  partner?: NotificationView;
}
