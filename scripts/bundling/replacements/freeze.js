import { Suspense, use } from 'react';

/** Never resolves. A real promise would keep a callback for every screen that was ever hidden. */
const never = { then() {} };

function Content({ freeze, children }) {
  if (freeze) use(never);
  return children;
}

/**
 * Keeps hidden screens from rendering, as `react-freeze` does. That library throws a promise instead of calling `use`.
 * Once several screens are hidden, React may then try to render them again without end. When the library has changed
 * this, our version can go: https://github.com/software-mansion/react-freeze/pull/42
 */
export const Freeze = ({ freeze, children }) => (
  <Suspense>
    <Content freeze={freeze}>{children}</Content>
  </Suspense>
);
