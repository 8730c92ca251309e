import { runInThisContext } from 'node:vm';

// Tests see a copy of the environment, which the clock doesn't read; this is the one of the process.
const environment = runInThisContext('process.env') as NodeJS.ProcessEnv;
const original = environment.TZ;

/** Moves the tests of this file to another time zone. */
export const setTimeZone = (zone: string): void => {
  environment.TZ = zone;
};

afterAll(() => {
  if (original === undefined) delete environment.TZ;
  else environment.TZ = original;
});
