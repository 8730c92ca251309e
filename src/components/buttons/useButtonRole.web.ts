import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { Ref } from 'react';
import type { AccessibilityRole, View } from 'react-native';

/**
 * The platform layer would draw a `<button>`, which must not hold another one, as a pressable card
 * with a menu on it does. A plain element that is given the role may, and works the same.
 */
export function useButtonRole(accessibilityRole: AccessibilityRole, ref?: Ref<View>) {
  const element = useRef<View>(null);
  const isButton = accessibilityRole === 'button' || accessibilityRole === 'imagebutton';

  useImperativeHandle(ref, () => element.current as View, []);
  useLayoutEffect(() => {
    if (isButton) (element.current as unknown as HTMLElement).setAttribute('role', 'button');
  }, [isButton]);

  return { ref: element, accessibilityRole: isButton ? undefined : accessibilityRole };
}
