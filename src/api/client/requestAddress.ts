import type { QueryValue } from '../declaration';

type PathValue = string | number;

/** Ids may come from links. Encoded, they can't change the rest of the path; ".." would, so it is refused. */
const segment = (name: string, value: PathValue | undefined) => {
  const text = String(value ?? '');
  if (text === '' || text === '.' || text === '..')
    throw new Error(`"${text}" isn't allowed as the path parameter "${name}"`);
  return encodeURIComponent(text);
};

/** Path and query of a request: `/packages/:id` with its values filled in. */
export const requestAddress = (
  path: string,
  params: Record<string, PathValue> = {},
  queries: Record<string, QueryValue> = {},
) => {
  const filled = path.replace(/:(\w+)/g, (_, name: string) => segment(name, params[name]));
  const query = Object.entries(queries).flatMap(([name, value]) =>
    value === undefined || value === null ? [] : [`${encodeURIComponent(name)}=${encodeURIComponent(value)}`],
  );
  return query.length > 0 ? `${filled}?${query.join('&')}` : filled;
};
