import type { AccessibilityActionEvent } from 'react-native';

import type { BubbleAccess } from './useBubbleAccess.web';

/** A double tap opens what the message shows; the list of actions has what a long press brings up. */
export const useBubbleAccess: BubbleAccess = ({ label, moreLabel, open, more }) => ({
  accessible: true,
  accessibilityLabel: label,
  accessibilityActions: [
    { name: 'activate' },
    ...(more ? [{ name: 'longpress', label: moreLabel }] : []),
  ],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    nativeEvent.actionName === 'activate' ? open?.() : more?.(),
});
