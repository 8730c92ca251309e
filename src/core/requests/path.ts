type NamesIn<Template extends string> = Template extends `${string}{${infer Name}}${infer Rest}`
  ? Name | NamesIn<Rest>
  : never;

/** A path with its parameters filled in. `template` contains no ids, so it can be logged. */
interface FilledPath {
  template: string;
  filled: string;
}

export type RequestPath = string | FilledPath;

/** Percent-encodes everything but the unreserved characters of RFC 3986. */
const encodeSegment = (value: string) =>
  encodeURIComponent(value).replace(
    /[!'()*]/g,
    character => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );

const isSegment = (value: string) => value !== '' && value !== '.' && value !== '..';

/**
 * Fills in the parameters of a path, as `path('/profile/code/{code}', { code })`. A value that isn't a valid
 * path segment could reach another endpoint. Then `filled` is empty, and the request fails before it is sent.
 */
export function path<Template extends string>(
  template: Template,
  values: Record<NamesIn<Template>, string | number>,
): FilledPath {
  const texts = Object.entries<string | number>(values).map(
    ([name, value]) => [name, String(value)] as const,
  );
  if (!texts.every(([, text]) => isSegment(text))) return { template, filled: '' };
  const segments = new Map(texts.map(([name, text]) => [name, encodeSegment(text)]));
  const filled = template.replace(/\{(\w+)\}/g, (_, name: string) => segments.get(name) ?? '');
  return { template, filled };
}

export const toFilledPath = (requestPath: RequestPath): FilledPath =>
  typeof requestPath === 'string' ? { template: requestPath, filled: requestPath } : requestPath;
