import { useState, type ReactNode } from 'react';

import { Container, Gap, TextInput } from '@/components';
import { buildSettings } from '@/lib/config';

const CODE_LENGTH = 8;

/** Without a code of exactly eight digits in the build, access is closed. */
const isAccessCode = (text: string, code = buildSettings.DEBUG_DRAWER_ACCESS_CODE ?? '') =>
  /^\d{8}$/.test(code) && text === code;

/** Shows what it guards once the access code has been typed. */
export function AccessGate({ children }: { children: ReactNode }) {
  const [hasAccess, setAccess] = useState(false);
  if (hasAccess) return children;
  return (
    <Container fill inline="p:20">
      <Gap top />
      <TextInput
        secureTextEntry
        keyboardType="number-pad"
        textContentType="password"
        maxLength={CODE_LENGTH}
        accessibilityLabel="Access code"
        onChangeText={text => setAccess(isAccessCode(text))}
      />
    </Container>
  );
}
