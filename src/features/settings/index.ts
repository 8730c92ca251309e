export { AboutYourRelationship } from './AboutYourRelationship';
export { DeleteAccount } from './DeleteAccount';
export { GetInTouch } from './GetInTouch';
export {
  AboutRelationshipInterests,
  RelationshipInterests,
} from './interests/RelationshipInterests';
export { PrivacyPolicy, TermsAndConditions } from './LegalPage';
export { NotificationPreferences } from './NotificationPreferences';
export { AboutYourSituations, AboutYourTopics } from './profileLists';
export { ResetPassword } from './ResetPassword';
export { SettingsMain } from './SettingsMain';
export { SwitchLanguage } from './SwitchLanguage';
