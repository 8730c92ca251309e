export { answerOr } from './answerOr';
export { registerUser, setEmail, setEmailContactable, setPushToken } from './contact';
export { facebook } from './facebook';
export { getThirdPartyInfo } from './getThirdPartyInfo';
export { setUserProperties, updateUserProperties } from './setUserProperties';
export type { UserProperties } from './userProperties';
export { loginServices, logOutServices, refreshServices, reloginServices } from './userSession';
