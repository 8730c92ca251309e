import { StackActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

export const stackControl = (navigation: NavigationProp<ParamListBase>) => {
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  const popToTop = () => {
    const state = navigation.getState();
    if (state?.type === 'stack' && state.index > 0) navigation.dispatch(StackActions.popToTop());
  };
  /** From whatever depth. */
  const leaveStack = () => {
    popToTop();
    goBack();
  };
  return {
    goBack,
    pop: () => navigation.dispatch(StackActions.pop()),
    /** Back to the first screen of the current stack. */
    dismiss: popToTop,
    dismissStack: leaveStack,
    dismissAll: leaveStack,
  };
};
