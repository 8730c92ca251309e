import { Linking } from 'react-native';

import { logError } from '@/core/logging';

interface Email {
  to?: string;
  subject?: string;
  body?: string;
}

/** Each text is encoded, so that none can add recipients or headers. */
export function toMailLink({ to = '', subject, body }: Email): string {
  const texts = Object.entries({ subject, body }).flatMap(([name, text]) =>
    text ? `${name}=${encodeURIComponent(text)}` : [],
  );
  const recipient = encodeURIComponent(to).replace('%40', '@');
  return `mailto:${recipient}?${texts.join('&')}`;
}

/** Opens a new mail in the user's own mail app; false where there is none. */
export async function sendEmail(email: Email): Promise<boolean> {
  const link = toMailLink(email);
  try {
    const isPossible = await Linking.canOpenURL(link);
    if (isPossible) await Linking.openURL(link);
    return isPossible;
  } catch (error) {
    logError(error, 'Email cannot be sent');
    return false;
  }
}
