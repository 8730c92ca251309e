import { StyleSheet } from 'react-native';

import { Colors, Typography } from '@/core/theme';

const { caption1, caption1Italic, caption2, callout } = Typography(Colors);

const TIP = 10;
const PADDING = 6;
export const PHOTOS_WIDTH = 240;

/** Created in advance, as hundreds of messages are rendered while scrolling fast. */
export const styles = StyleSheet.create({
  mine: { alignItems: 'flex-end', paddingLeft: 50, paddingRight: 10 },
  theirs: { alignItems: 'flex-start', paddingLeft: 10, paddingRight: 50 },
  first: { paddingTop: 20 },
  day: { alignSelf: 'stretch', paddingBottom: 20 },
  myDay: { marginLeft: -50, marginRight: -10 },
  theirDay: { marginLeft: -10, marginRight: -50 },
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
