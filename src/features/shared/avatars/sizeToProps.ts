/** The typography of an initial: a whole word, or an emoji, needs a smaller one than a letter. */
export function sizeToProps(size: number, initial: string) {
  const isLong = initial.length > 1;
  if (size < 20) return { tabBar: true, semibold: true, center: true };
  if (size < 32) return { caption2: true };
  if (size < 40) return isLong ? { caption2: true } : { callout: true };
  if (size < 50) return { callout: true };
  if (size < 70) return isLong ? { callout: true } : { title2: true };
  return isLong ? { title2: true } : { title1: true };
}
