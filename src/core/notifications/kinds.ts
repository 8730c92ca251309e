/** What a remote push is about, as its `type` says. */
export enum OneSignalNotification {
  DailyQuestion = 'daily_question',
  Quiz = 'couple_quiz',
  DailyTip = 'daily_tip',
  Tip = 'tip',
  CoupleGame = 'couple_game',
}

/** What a notification of the app's own is about. */
export enum LocalNotificationType {
  None = 0,
  StreakReminder = 1,
}

/** Under these ids Android lists the notifications in its settings. */
export const Channels = {
  localChannelId: 'twained-notifications',
  remoteChannelId: 'twained-remote-notifications',
} as const;
