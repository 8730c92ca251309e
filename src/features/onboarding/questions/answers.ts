import type { ProfileOption } from '@contract/profile';
import type { OnboardingOption } from '@contract/profileRequests';

/** Lists every option that was shown with a yes or a no. */
export const toEvent = (options: OnboardingOption[], chosen: string[]) => ({
  source: 'onboarding',
  ...Object.fromEntries(options.map(({ id, trackingName }) => [trackingName, chosen.includes(id)])),
});

/** What the profile keeps of the options that were chosen, in the order in which they are offered. */
export const toAnswers = (options: OnboardingOption[], chosen: string[]): ProfileOption[] =>
  options
    .filter(({ id }) => chosen.includes(id))
    .map(({ id, name, trackingName }) => ({ id, name, trackingName }));

/** A shuffled copy, with every order equally likely. */
export function shuffled<Item>(items: readonly Item[], random = Math.random): Item[] {
  const mixed = [...items];
  for (let last = mixed.length - 1; last > 0; last--) {
    const drawn = Math.floor(random() * (last + 1));
    [mixed[last], mixed[drawn]] = [mixed[drawn]!, mixed[last]!];
  }
  return mixed;
}
