import { StyleSheet } from 'react-native';

import { Colors, Typography } from '@/core/theme';

export const galleryStyles = StyleSheet.create({
  gallery: {
    flexDirection: 'column',
    flexWrap: 'wrap',
    gap: 4,
    maxWidth: '100%',
    overflow: 'hidden',
    borderRadius: 12,
    marginBottom: 4,
  },
  image: { borderRadius: 4 },
  more: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colors.transparentDark,
  },
  moreText: { ...Typography(Colors).title2Bold, color: Colors.light },
  progressTrack: {
    position: 'absolute',
    left: 12,
    right: 12,
    bottom: 12,
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: Colors.transparentDark,
  },
  progress: { height: 4, backgroundColor: Colors.light },
});
