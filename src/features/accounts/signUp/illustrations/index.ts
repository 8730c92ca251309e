export { CommunicationAsset } from './CommunicationAsset';
export { ConnectionAsset } from './ConnectionAsset';
export { IntimacyAsset } from './IntimacyAsset';
