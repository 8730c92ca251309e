/** The logo is a heart in two halves that face each other along a straight edge. */
export const logoHalves = {
  left: {
    width: 67,
    height: 100,
    d: 'M67 34C67 14 53.6 0 34.5 0C14.4 0 0 16 0 39C0 66 24 87 54.6 99.2C61.3 101.8 67 97.5 67 91Z',
  },
  right: {
    width: 70,
    height: 100,
    d: 'M0 34C0 14 14 0 34 0C55 0 70 16 70 39C70 66 45 87 13 99.2C6 101.8 0 97.5 0 91Z',
  },
} as const;
