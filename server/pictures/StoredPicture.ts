export interface StoredPicture {
  fileName: string;
  blurHash: string;
}
