export {
  getCurrentEmail,
  getIsEmailUser,
  hasAccount,
  isAuthenticated,
  setDisplayName,
  useCurrentEmail,
} from './accountState';
export {
  success,
  toSuccess,
  type AuthFailure,
  type AuthResult,
  type AuthSuccess,
} from './authResult';
export {
  create,
  createOrSignIn,
  link,
  resetPassword,
  signIn,
  updatePassword,
} from './emailOperations';
export { getCurrentUser, type CurrentUser } from './getCurrentUser';
export { FirebaseErrors, PlatformErrors, toFailure } from './identityErrors';
export { initApiAuth, userToken } from './userToken';
