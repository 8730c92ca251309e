export { shareText, type ShareOutcome } from '@/services/shareSheet';
export { partnerInviteLink, sharingLink } from './links';
