/** Fields that the app adds to the service's own. */
type Custom = Record<string, unknown>;

export interface Person extends Custom {
  id: string;
  name?: string;
  created_at: string;
  updated_at: string;
  /** From then on the person's tokens are rejected. */
  deleted_at?: string;
}

export interface Reaction extends Custom {
  type: string;
  user_id: string;
  message_id: string;
  score: number;
  created_at: string;
  updated_at: string;
}

export interface MessageContent extends Custom {
  text?: string;
  parent_id?: string;
  show_in_channel?: boolean;
  quoted_message_id?: string | null;
  silent?: boolean;
}

export interface Message {
  id: string;
  cid: string;
  userId: string;
  type: 'regular' | 'reply' | 'system' | 'deleted';
  content: MessageContent;
  /** Oldest first. */
  reactions: Reaction[];
  created_at: string;
  updated_at: string;
  deleted_at?: string;
}

interface ReadMark {
  last_read: string;
  last_read_message_id?: string;
  unread_messages: number;
}

export interface Channel {
  /** "type:id", under which every event names the channel. */
  cid: string;
  type: string;
  id: string;
  custom: Custom;
  createdBy: string;
  created_at: string;
  last_message_at?: string;
  members: string[];
  /** One for every member. */
  read: Record<string, ReadMark>;
}

export interface ChatState {
  people: Record<string, Person>;
  /** By `cid`. */
  channels: Record<string, Channel>;
  messages: Record<string, Message>;
}

export const emptyChat = (): ChatState => ({ people: {}, channels: {}, messages: {} });

/** A reply shows only in its thread, unless its author also sent it to the channel. */
export const showsInChannel = ({ content }: Message) =>
  !content.parent_id || Boolean(content.show_in_channel);
