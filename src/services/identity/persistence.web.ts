import { browserLocalPersistence } from 'firebase/auth';

/** Where the library keeps who is signed in. */
export const persistence = browserLocalPersistence;
