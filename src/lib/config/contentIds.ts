/**
 * Ids of content that the app refers to. The content system must have these items. "D0" (day zero) is the
 * user's first day.
 */
export const GENERAL_TOPIC_ID = 'ctopicgeneral000000000001';
export const D0_QUIZ_ID = 'cquizdayzero0000000000001';
export const D0_COUPLE_GAME_ID = 'cgamedayzero0000000000001';
export const ONBOARDING_QUESTION_ID = 'cquestiononboarding000001';
export const QUESTION_PACK_COLLECTION_ID = 'packs';
