import { PageBackground } from './PageBackground';

export const PartnerInviteBackground = () => <PageBackground picture="PAIRING_INVITE" below={60} />;
