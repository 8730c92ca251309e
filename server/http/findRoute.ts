import { isInherited } from './checks';

interface Addressed {
  method: string;
  /** With its parameters in braces, as "/profile/code/{code}". */
  path: string;
}

const isParameter = (segment: string) => segment.startsWith('{');

const decode = (segment: string) => {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
};

function match(path: string, segments: string[]): Record<string, string> | undefined {
  const parameters: Record<string, string> = {};
  const expected = path.split('/');
  if (expected.length !== segments.length) return undefined;
  for (const [index, name] of expected.entries()) {
    const segment = segments[index] ?? '';
    if (!isParameter(name)) {
      if (name !== segment) return undefined;
      continue;
    }
    const parameter = decode(segment);
    if (!parameter || isInherited(parameter)) return undefined;
    parameters[name.slice(1, -1)] = parameter;
  }
  return parameters;
}

const countParameters = ({ path }: Addressed) => path.split('/').filter(isParameter).length;

/** Where several paths fit, the one with the fewest parameters counts. */
export function routeFinder<Route extends Addressed>(routes: Route[]) {
  const ordered = [...routes].sort((a, b) => countParameters(a) - countParameters(b));
  return (method: string, path: string) => {
    const segments = path.split('/');
    for (const route of ordered) {
      const parameters = route.method === method && match(route.path, segments);
      if (parameters) return { route, parameters };
    }
    return undefined;
  };
}
