import { type ToolId, tools } from '@/base/tools';

/** Two in a row: first those that are named, then all others but the ones that are shown elsewhere. */
export const toolRows = (first: ToolId[], elsewhere: ToolId[] = []) => {
  const ids = [...new Set([...first, ...(Object.keys(tools) as ToolId[])])].filter((id) => !elsewhere.includes(id));
  return ids.flatMap((_, at) => (at % 2 === 0 ? [ids.slice(at, at + 2)] : []));
};
