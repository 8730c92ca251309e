export { shareText, type ShareOutcome } from '@/services/shareText';
export { partnerInviteLink, sharingLink } from './links';
