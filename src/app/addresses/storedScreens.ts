import {
  findFocusedRoute,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

type State = PartialState<NavigationState>;

/**
 * Without the routes' keys, as screens that stay mounted would miss the change. A navigator's parameters only say which
 * screen it opened first.
 */
const simplify = ({ index, routes }: State): State => ({
  index,
  routes: routes.map(({ name, params, state }) =>
    state ? { name, state: simplify(state) } : { name, params },
  ),
});

/** The screens as a text, without the address of a photo's file, which is private. */
export const toText = (state: State | NavigationState) =>
  JSON.stringify(simplify(state as State), (key, value: unknown) =>
    key === 'photo' ? undefined : value,
  );

/** The stored screens, unless the address belongs to another one than the screen on top. */
export function restoreScreens(text: string | undefined, ofAddress: State): State | undefined {
  if (!text) return undefined;
  const state = JSON.parse(text) as State;
  const top = findFocusedRoute(state);
  const expected = findFocusedRoute(ofAddress);
  if (!top || top.name !== expected?.name) return undefined;
  Object.assign(top, { params: expected.params });
  return state;
}
