import type { NavigationState, PartialState } from '@react-navigation/native';

import { photoNames } from './paths';

type State = PartialState<NavigationState>;

/**
 * Leaves out the keys of routes, because screens that stay mounted would miss the change, and the parameters of
 * navigators, which only say which screen was opened first. `keepMounted` gives the tabs their keys again.
 */
const simplify = ({ index, routes }: State): State => ({
  index,
  routes: routes.map(({ name, params, state }) =>
    state ? { name, state: simplify(state) } : { name, params },
  ),
});

export const toText = (state: State | NavigationState) =>
  JSON.stringify(simplify(state as State), (key, value) =>
    key === 'photo' ? photoNames.stringify(value) : value,
  );

export const fromText = (text: string): State =>
  JSON.parse(text, (key, value) => (key === 'photo' ? photoNames.parse(value) : value));
