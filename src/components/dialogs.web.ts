import type { AlertButton } from 'react-native';

import { onBackButton } from '@/core/hooks/backButton';
import { Colors } from '@/core/theme';

const element = (tag: string, text: string, style: string) => {
  const made = document.createElement(tag);
  made.textContent = text;
  made.style.cssText = style;
  return made;
};

/** React Native's system font. */
const FONT = '-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif';

const COLORS = {
  default: Colors.dark,
  cancel: Colors.textColorLight,
  destructive: Colors.highlight,
};

/** Browsers show dialogs above everything else, even the app's lock screen, so locking the app closes them. */
export function lockDialogs(isAppLocked: boolean) {
  if (isAppLocked) document.querySelectorAll('dialog').forEach(dialog => dialog.close());
}

/** Browsers have a dialog element without a style of its own. This one looks like the phones' dialog. */
export function showDialog(title: string, message: string, buttons: AlertButton[]) {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.style.cssText = `box-sizing:border-box; width:300px; max-width:calc(100vw - 40px); padding:20px 0 0;
    border:0; border-radius:4px; text-align:center; font:400 14px/20px ${FONT};
    color:${Colors.dark}; background:${Colors.light}`;
  dialog.append(
    element('h2', title, 'margin:0 20px 6px; font-size:17px; line-height:22px'),
    element('p', message, 'margin:0 20px 20px; white-space:pre-line'),
  );
  for (const { text = '', onPress, style = 'default' } of buttons) {
    const look = `display:block; width:100%; min-height:44px; border:0; border-top:1px solid ${Colors.line};
      background:none; font:600 16px/21px ${FONT}; color:${COLORS[style]}; cursor:pointer`;
    const button = element('button', text, look);
    button.addEventListener('click', () => {
      dialog.close();
      onPress?.();
    });
    dialog.append(button);
  }
  // Escape and the back button do the same as a button that only closes the dialog, if it has one.
  const canClose = buttons.some(({ onPress }) => !onPress);
  dialog.addEventListener('cancel', event => {
    if (!canClose) event.preventDefault();
  });
  const stopListening = onBackButton(() => {
    if (canClose) dialog.close();
  });
  dialog.addEventListener('close', () => {
    stopListening();
    dialog.remove();
  });
  document.body.append(dialog);
  dialog.showModal();
}
