import type { Region, Size } from '@/services/photos';

/**
 * The photo's position behind the frame: its offset in points, and its zoom
 * relative to just filling the frame.
 */
export interface Placement {
  x: number;
  y: number;
  zoom: number;
}

export const centred: Placement = { x: 0, y: 0, zoom: 1 };

const MAX_ZOOM = 5;

/** The smallest size at which the photo fills the frame. */
export function fill(photo: Size, frame: Size): Size {
  'worklet';
  const scale = Math.max(frame.width / photo.width, frame.height / photo.height);
  return { width: photo.width * scale, height: photo.height * scale };
}

const within = (value: number, most: number) => {
  'worklet';
  return Math.max(-most, Math.min(most, value));
};

/** The nearest placement at which the photo fills the whole frame. */
export function keepFilled(shown: Size, frame: Size, { x, y, zoom }: Placement): Placement {
  'worklet';
  const allowed = Math.max(1, Math.min(MAX_ZOOM, zoom));
  return {
    x: within(x, (shown.width * allowed - frame.width) / 2),
    y: within(y, (shown.height * allowed - frame.height) / 2),
    zoom: allowed,
  };
}

/** What the frame shows, in the photo's own pixels. */
export function toRegion(photo: Size, frame: Size, { x, y, zoom }: Placement): Region {
  const scale = (fill(photo, frame).width * zoom) / photo.width;
  const width = Math.min(photo.width, Math.round(frame.width / scale));
  const height = Math.min(photo.height, Math.round(frame.height / scale));
  const start = (whole: number, part: number, moved: number) =>
    Math.max(0, Math.min(whole - part, Math.round((whole - part) / 2 - moved / scale)));
  return {
    originX: start(photo.width, width, x),
    originY: start(photo.height, height, y),
    width,
    height,
  };
}
