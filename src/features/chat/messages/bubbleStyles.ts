import { StyleSheet } from 'react-native';

import { Colors, Typography } from '@/core/theme';

const { caption1, caption1Italic, caption2, callout } = Typography(Colors);

const TIP = 10;
const PADDING = 6;
/** Free space beside a bubble: little on the side of its sender, more on the other. */
const NEAR = 10;
const FAR = 50;

export const PHOTOS_WIDTH = 240;
/** The width that the photos of a message can't have on a narrow phone. */
export const AROUND_PHOTOS = NEAR + FAR + 2 * TIP + 2 * PADDING;

/** Created in advance, as hundreds of messages are rendered while scrolling fast. */
export const styles = StyleSheet.create({
  mine: { alignItems: 'flex-end', paddingLeft: FAR, paddingRight: NEAR },
  theirs: { alignItems: 'flex-start', paddingLeft: NEAR, paddingRight: FAR },
  first: { paddingTop: 20 },
  day: { alignSelf: 'stretch', paddingBottom: 20 },
  myDay: { marginLeft: -FAR, marginRight: -NEAR },
  theirDay: { marginLeft: -NEAR, marginRight: -FAR },
  last: { paddingBottom: 20 },
  notLast: { paddingBottom: 4 },

  line: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: TIP,
  },
  tip: { width: TIP },
  /** The tip takes up the space that the other bubbles of the group leave free. */
  tipOnRight: { paddingRight: 0 },
  tipOnLeft: { paddingLeft: 0 },
  stretched: { alignSelf: 'stretch' },
  unsent: { opacity: 0.5 },
  away: { opacity: 0 },
  bubble: {
    flexShrink: 1,
    borderRadius: 16,
    paddingTop: 6,
    paddingBottom: 7,
    paddingHorizontal: PADDING,
  },
  growing: { flexGrow: 1 },
  /** A long text below the photos is no wider than they are. */
  withPhotos: { maxWidth: PHOTOS_WIDTH + 2 * PADDING },
  myBubble: { backgroundColor: Colors.primaryColorLight },
  theirBubble: { backgroundColor: Colors.highlight },
  myFirst: { borderTopRightRadius: 0 },
  theirFirst: { borderTopLeftRadius: 0 },
  pressed: { opacity: 0.9 },

  text: { ...caption1, marginHorizontal: 6 },
  belowText: { marginTop: 6 },
  lightText: { color: Colors.light },
  quote: { ...caption1, flexShrink: 1, color: Colors.light },
  deleted: {
    ...callout,
    fontStyle: caption1Italic.fontStyle,
    color: Colors.textColorLight,
    marginHorizontal: 6,
  },
  time: { ...caption2, color: Colors.textColorLightest, marginTop: 4, marginHorizontal: 12 },
});
