import type { Ref } from 'react';
import type { AccessibilityRole, View } from 'react-native';

export const useButtonRole = (accessibilityRole: AccessibilityRole, ref?: Ref<View>) => ({
  accessibilityRole,
  ref,
});
