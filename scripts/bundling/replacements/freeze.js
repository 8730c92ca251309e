import { Suspense, use } from 'react';

const never = new Promise(() => {});

function Content({ freeze, children }) {
  if (freeze) use(never);
  return children;
}

/**
 * Keeps hidden screens from rendering. The library throws what they wait for. Once several screens are hidden, React may
 * then try to render them again without end.
 */
export const Freeze = ({ freeze, children }) => (
  <Suspense>
    <Content freeze={freeze}>{children}</Content>
  </Suspense>
);
