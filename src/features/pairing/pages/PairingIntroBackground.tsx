import { PageBackground } from './PageBackground';

export const PairingIntroBackground = () => <PageBackground picture="PAIRING_CODE" />;
