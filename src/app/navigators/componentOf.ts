import type { ComponentType } from 'react';

import type { ScreenName } from '../screens/screenNames';
import { screenOf } from '../screens/screenOf';
import { makeStack } from './makeStack';
import { FEATURE_STACKS } from './routeTree';

type StackName = keyof typeof FEATURE_STACKS;

const stacks = new Map<StackName, ComponentType>();

function stackOf(name: StackName) {
  const stack = stacks.get(name) ?? makeStack(FEATURE_STACKS[name]);
  stacks.set(name, stack);
  return stack;
}

const isStack = (name: string): name is StackName => name in FEATURE_STACKS;

/** What a route shows: a screen, or a navigator with screens of its own. */
export const componentOf = (name: ScreenName | StackName): ComponentType =>
  isStack(name) ? stackOf(name) : screenOf(name);
