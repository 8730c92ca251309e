/** A node of React's tree, as React passes it to its developer tools. */
export interface Fiber {
  tag: number;
  type: unknown;
  memoizedProps: unknown;
  memoizedState: unknown;
  child: Fiber | null;
  sibling: Fiber | null;
  return: Fiber | null;
}

/** React's tags of three kinds of nodes. */
const VIEW = 5;
const TEXT = 6;
const HIDEABLE = 22;

export const propsOf = (fiber: Fiber) => Object(fiber.memoizedProps) as Record<string, unknown>;

/** By what users, or tests, find it. */
function namesOf(fiber: Fiber): unknown[] {
  const { accessibilityLabel, placeholder, testID } = propsOf(fiber);
  if (fiber.tag === TEXT) return [fiber.memoizedProps];
  return fiber.tag === VIEW ? [accessibilityLabel, placeholder, testID] : [];
}

const isHidden = (fiber: Fiber) =>
  fiber.tag === HIDEABLE
    ? fiber.memoizedState !== null
    : propsOf(fiber).importantForAccessibility === 'no-hide-descendants';

/** All names on the screen, each with its node. What lies on top comes last. */
export function readScreen(first: Fiber | null = null, isCovered = false): [string, Fiber][] {
  const found: [string, Fiber][] = [];
  for (let fiber = first; fiber; fiber = fiber.sibling) {
    // What is in a portal is drawn elsewhere, above everything.
    const isUnseen = fiber.type !== 'PortalView' && (isCovered || isHidden(fiber));
    for (const name of isUnseen ? [] : namesOf(fiber)) if (name) found.push([`${name}`, fiber]);
    found.push(...readScreen(fiber.child, isUnseen));
  }
  return found;
}
