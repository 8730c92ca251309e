import type { ContentImage } from './contentShared';

/** A topic on which the user may want conversations to be recommended. */
export interface PreferenceTopic {
  id: string;
  title: string;
  description: string;
  image: ContentImage;
  isSelected: boolean;
  /** Touches sensitive personal data: saving it takes the user's consent. */
  isSpecialCategoryData: boolean;
}
export interface PreferencesReply {
  /** In display order. */
  topics: PreferenceTopic[];
}
export interface SetPreferencesRequest {
  preferenceTopicIds: string[];
}
