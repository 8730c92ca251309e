// The accounts emulator ships without types; these are the parts that we use.

declare module 'firebase-tools/lib/emulator/auth/state.js' {
  export interface Account {
    localId: string;
    email?: string;
    [field: string]: unknown;
  }

  export interface Mail {
    email: string;
    requestType: string;
    oobLink: string;
  }

  export class AgentProjectState {
    constructor(projectId: string);
    readonly users: Map<string, Account>;
    readonly oobs: Map<string, Mail>;
    enableImprovedEmailPrivacy: boolean;
    overwriteUserWithLocalId(localId: string, account: Account): void;
  }
}

declare module 'firebase-tools/lib/emulator/auth/server.js' {
  import type { AgentProjectState } from 'firebase-tools/lib/emulator/auth/state.js';
  import type { RequestListener } from 'node:http';

  export function createApp(
    projectId: string,
    singleProjectMode: number,
    states: Map<string, AgentProjectState>,
  ): Promise<RequestListener>;
}
