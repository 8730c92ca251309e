/** Given the event's name and its properties as JSON, or "screen_view" and the name of the screen. */
type EventFollower = (name: string, value: string) => void;

const followers = new Set<EventFollower>();

/**
 * For what stands above the analytics and acts on events, as attribution and in-app messages do: it is
 * registered at start-up and told in that order. Returns a function that unsubscribes.
 */
export const followEvents = (follower: EventFollower): (() => void) => {
  followers.add(follower);
  return () => followers.delete(follower);
};

export const tellFollowers: EventFollower = (name, value) =>
  followers.forEach(follower => follower(name, value));
