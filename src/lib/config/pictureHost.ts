import { buildSettings } from './buildSettings';
import { API_URL } from './restAddress';

const [restHost = ''] = API_URL?.match(/^\w+:\/\/[^/]+/) ?? [];

/** Where pictures that are too large to ship are stored and resized: beside the REST service, unless told otherwise. */
export const PICTURES = {
  BUCKET: buildSettings.PICTURE_BUCKET ?? `${restHost}/bucket`,
  CDN: buildSettings.PICTURE_CDN ?? `${restHost}/resized`,
};
