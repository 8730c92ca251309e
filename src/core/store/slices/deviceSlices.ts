// These stay when another user signs in on the device.

export const DeferredActionType = { SetData: 'deferred/SetData' } as const;

/** Data from an invitation link. */
export interface DeferredState {
  /** The code of the partner who invited the user. */
  partnerPairingCode?: string;
  /** The user declined; links that ask to pair are ignored. */
  shouldIgnore?: boolean;
  /** The onboarding has offered to pair. Earlier links that ask for it are ignored. */
  wasOffered?: boolean;
}

interface DeferredAction {
  type: typeof DeferredActionType.SetData;
  payload: DeferredState;
}

const nothingDeferred: DeferredState = {};

export const deferredSlice = (state = nothingDeferred, action: DeferredAction): DeferredState =>
  action.type === DeferredActionType.SetData ? { ...state, ...action.payload } : state;

export const NavigationOptionsActionType = { SetData: 'navigationsOptions/SetData' } as const;

export interface NavigationOptionsState {
  /** Whether swiping back leaves the conversation screens. */
  gestureEnabled: boolean;
}

interface NavigationOptionsAction {
  type: typeof NavigationOptionsActionType.SetData;
  payload: Partial<NavigationOptionsState>;
}

const defaultOptions: NavigationOptionsState = { gestureEnabled: true };

export const navigationOptionsSlice = (
  state = defaultOptions,
  action: NavigationOptionsAction,
): NavigationOptionsState =>
  action.type === NavigationOptionsActionType.SetData ? { ...state, ...action.payload } : state;
