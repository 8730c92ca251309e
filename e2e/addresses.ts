/** Where a run of the flows finds the app and its services. */
export interface Addresses {
  app: string;
  apiUrl: string;
  accounts: string;
  control: string;
  chat: string;
}

const VARIABLE = 'FLOW_ADDRESSES';

/** Workers inherit the environment of the process that set everything up. */
export const shareAddresses = (addresses: Addresses) => {
  process.env[VARIABLE] = JSON.stringify(addresses);
};

export const readAddresses = () => JSON.parse(process.env[VARIABLE] ?? '{}') as Addresses;
