import type { NotificationType } from './contentEnums';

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

/** The texts of a notification as one of the two reads them. */
export interface NotificationView {
  title?: string;
  heading?: string;
  body?: string;
}

/** What one partner did, told in a message that only the app's own service can write. */
export interface RelatedNotification {
  type?: NotificationType;
  /** For the partner of who did it; `userTitle` is for the one who did. */
  title?: string;
  userTitle?: string;
  heading?: string;
  body?: string;
  image?: string;
  /** "nudge" where the partner is asked to join in. */
  source?: string;
  /** The item that it opens; of packs, the pack. */
  actionId?: string;
  extras?: {
    authorImage?: string;
    blurHash?: string;
    color?: { hex: string };
    packQuestionId?: string | null;
    questionIndex?: number | null;
  };
  /** Where given, it replaces all texts for the one who did it. */
  user?: NotificationView;
  partner?: NotificationView;
}
