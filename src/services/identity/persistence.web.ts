import { browserLocalPersistence } from 'firebase/auth';

/** Where the library stores the signed-in user. */
export const persistence = browserLocalPersistence;
