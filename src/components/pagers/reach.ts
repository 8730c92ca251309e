/** Only the page that is shown can be reached by screen readers and the Tab key. */
export const reach = (isShown: boolean) =>
  ({
    inert: !isShown,
    accessibilityElementsHidden: !isShown,
    importantForAccessibility: isShown ? 'auto' : 'no-hide-descendants',
  }) as const;
