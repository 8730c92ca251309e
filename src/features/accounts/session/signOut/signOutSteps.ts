type Step = () => Promise<unknown>;

const steps: Step[] = [];

/** For what has to leave while its user is still signed in, as a chat connection does. */
export const beforeSignOut = (step: Step) => void steps.push(step);

export const getSignOutSteps = (): readonly Step[] => steps;
