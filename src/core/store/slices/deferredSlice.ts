export const DeferredActionType = { SetData: 'deferred/SetData' } as const;

/** What an invitation link brought along. */
export interface DeferredState {
  /** The code of the partner who invited the user. */
  partnerPairingCode?: string;
  /** The user declined; links that ask to pair are ignored. */
  shouldIgnore?: boolean;
  /** The onboarding has offered to pair: earlier links that ask for it are done with. */
  wasOffered?: boolean;
}

interface DeferredAction {
  type: typeof DeferredActionType.SetData;
  payload: DeferredState;
}

const initialState: DeferredState = {};

export const deferredSlice = (state = initialState, action: DeferredAction): DeferredState =>
  action.type === DeferredActionType.SetData ? { ...state, ...action.payload } : state;
