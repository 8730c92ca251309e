/** Sharp on a story of 1080 points' width, where the app's columns are about 360 wide. */
export const SCALE = 3;
