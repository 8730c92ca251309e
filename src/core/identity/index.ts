export {
  getCurrentEmail,
  getIsEmailUser,
  hasAccount,
  hasSessionEnded,
  isAuthenticated,
  setDisplayName,
  useCurrentEmail,
  getCurrentUser,
  type CurrentUser,
  initApiAuth,
  userToken,
} from './currentUser';
export {
  success,
  toAuthSuccess,
  type AuthFailure,
  type AuthResult,
  type AuthSuccess,
  FirebaseErrors,
  isWrongPassword,
  PlatformErrors,
  toAuthError,
} from './authResult';
export {
  create,
  createOrSignIn,
  link,
  resetPassword,
  signIn,
  updatePassword,
} from './emailOperations';
