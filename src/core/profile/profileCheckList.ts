import type { ProfileRecord } from '@contract/profile';

export const CHECKLIST_ITEMS = [
  'coverPhoto',
  'profilePhoto',
  'anniversary',
  'personalInformation',
  'coupleInformation',
] as const;

interface ProfileCheckList {
  checklist: Record<(typeof CHECKLIST_ITEMS)[number], boolean>;
  /** Whether the user has closed the message that celebrates the completed list. */
  isConfirmed: boolean;
  completionPercentage: number;
}

/** `false` is an answer too. */
const areAnswered = (...answers: unknown[]) =>
  answers.every(answer => answer !== undefined && answer !== null);

export function toProfileCheckList(profile: ProfileRecord): ProfileCheckList {
  const { aboutYou, aboutYourRelationship: couple } = profile.userInfo ?? {};
  const checklist = {
    coverPhoto: Boolean(profile.coupleImg?.url),
    profilePhoto: Boolean(profile.userImg?.url),
    anniversary: Boolean(profile.startedDatingDate),
    personalInformation: areAnswered(aboutYou?.gender, aboutYou?.birthDate),
    coupleInformation: areAnswered(couple?.married, couple?.liveTogether, couple?.children),
  };
  const done = CHECKLIST_ITEMS.filter(item => checklist[item]).length;
  const confirmed = profile.completedProfileChecklist ?? [];
  return {
    checklist,
    isConfirmed:
      confirmed.length === CHECKLIST_ITEMS.length &&
      CHECKLIST_ITEMS.every(item => confirmed.includes(item)),
    completionPercentage: (done * 100) / CHECKLIST_ITEMS.length,
  };
}
