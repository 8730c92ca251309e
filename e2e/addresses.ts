/** The addresses at which the flow tests find the app and its services. */
export interface Addresses {
  app: string;
  apiUrl: string;
  accounts: string;
  control: string;
  chat: string;
}

const VARIABLE = 'FLOW_ADDRESSES';

/** Jest's workers inherit the environment of the process that ran the set-up. */
export const shareAddresses = (addresses: Addresses) => {
  process.env[VARIABLE] = JSON.stringify(addresses);
};

export const forgetAddresses = () => void delete process.env[VARIABLE];

export const readAddresses = () => JSON.parse(process.env[VARIABLE] ?? '{}') as Addresses;
