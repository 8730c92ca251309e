export * from './conversationTypes';
export * from './coupleChat';
export * from './equality';
export * from './feedbackOptions';
export * from './guided';
export * from './recommendations';
export * from './sanitiseProfile';
export * from './todayItems';
