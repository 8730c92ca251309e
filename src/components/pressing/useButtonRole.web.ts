import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { KeyboardEvent, Ref } from 'react';
import type { AccessibilityRole, View } from 'react-native';

const choices: AccessibilityRole[] = ['checkbox', 'radio', 'switch', 'tab'];

/**
 * The platform layer would draw a `<button>`, which must not hold another one, as a pressable card
 * with a menu on it does. A plain element that is given the role may, and works the same.
 */
export function useButtonRole(accessibilityRole: AccessibilityRole, ref?: Ref<View>) {
  const view = useRef<View>(null);
  const isButton = accessibilityRole === 'button' || accessibilityRole === 'imagebutton';

  useImperativeHandle(ref, () => view.current as View, []);
  useLayoutEffect(() => {
    if (isButton) (view.current as unknown as HTMLElement).setAttribute('role', 'button');
  }, [isButton]);

  /** By default keys press buttons, but not links, checkboxes, radio buttons and the like. */
  const pressByKey = (event: KeyboardEvent<HTMLElement>) => {
    const isPress =
      accessibilityRole === 'link'
        ? event.key === 'Enter'
        : event.key === ' ' && choices.includes(accessibilityRole);
    if (!isPress) return;
    event.preventDefault();
    event.currentTarget.click();
  };

  return {
    ref: view,
    accessibilityRole: isButton ? undefined : accessibilityRole,
    onKeyDown: pressByKey,
  };
}
