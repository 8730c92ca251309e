import type { RunningWay } from '../signIn/runningWay';
import type { SignupActions } from './SignupButtons';

/** Both layouts of the welcome page offer the same. */
export type WelcomeProps = SignupActions & { running: RunningWay; onLogin: () => void };
