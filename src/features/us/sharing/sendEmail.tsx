import { Linking } from 'react-native';

import { Path, Svg } from '@/components/svg';
import { logError } from '@/core/logging';

interface Email {
  to?: string;
  subject?: string;
  body?: string;
}

/** The texts are encoded, so that they can't add recipients or headers. */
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

export const EmailIcon = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24" aria-hidden>
    <Path
      fill="#857FF0"
      d="M4 5h16a1 1 0 0 1 .9.6L12 12.2 3.1 5.6A1 1 0 0 1 4 5ZM3 8v10a1 1 0 0 0 1 1h16a1 1 0 0 0 1-1V8l-8.4 6.2a1 1 0 0 1-1.2 0Z"
    />
  </Svg>
);
