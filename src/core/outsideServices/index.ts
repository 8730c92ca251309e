export { replyOr, facebook, getThirdPartyInfo } from './thirdPartyInfo';
export { registerUser } from '@/core/messaging';
export {
  setEmail,
  setEmailContactable,
  setPushToken,
  loginServices,
  logOutServices,
  refreshServices,
  reloginServices,
} from './userSession';
export { setUserProperties, updateUserProperties, type UserProperties } from './userProperties';
