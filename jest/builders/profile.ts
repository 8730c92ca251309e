import type { ProfileImage, ProfileRecord } from '../../contract/profile';
import { profileRecord } from '../../server/features/people/profileRecord';
import { firstCall } from './firstCall';

/** Somebody who has just signed up and has no partner. */
export const aProfile = (changes: Partial<ProfileRecord> = {}): ProfileRecord => ({
  ...profileRecord(firstCall()),
  ...changes,
});

export const aPhoto = (changes: Partial<ProfileImage> = {}): ProfileImage => ({
  url: 'https://pictures.example/us.jpg',
  blurHash: 'LKO2?U%2Tw=w',
  ...changes,
});
