export const NavigationOptionsActionType = { SetData: 'navigationsOptions/SetData' } as const;

export interface NavigationOptionsState {
  /** Whether swiping back leaves the conversation screens. */
  gestureEnabled: boolean;
}

interface NavigationOptionsAction {
  type: typeof NavigationOptionsActionType.SetData;
  payload: Partial<NavigationOptionsState>;
}

const initialState: NavigationOptionsState = { gestureEnabled: true };

export const navigationOptionsSlice = (
  state = initialState,
  action: NavigationOptionsAction,
): NavigationOptionsState =>
  action.type === NavigationOptionsActionType.SetData ? { ...state, ...action.payload } : state;
