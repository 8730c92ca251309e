export interface Size {
  width: number;
  height: number;
}

/** A file on this device, upright, with its size in pixels. */
export type Photo = Size & { uri: string };

/** The part of a photo to keep, in pixels. */
export type Region = Size & { originX: number; originY: number };

export interface Drawing {
  /** The whole photo without it. */
  region?: Region;
  /** In pixels. Without a height, the photo keeps its proportions. */
  size?: { width: number; height?: number };
  /** From 0 to 1, the best. */
  quality?: number;
  /** In browsers a file's address is only valid until the page closes. With this, it contains the photo itself. */
  isKept?: boolean;
}
