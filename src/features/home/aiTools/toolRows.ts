import { type ToolId, tools } from '@/base/tools';

/** Rows of two tools: those in `first`, then all others except the ones in `elsewhere`, which have a place of their own. */
export const toolRows = (first: ToolId[], elsewhere: ToolId[] = []) => {
  const ids = [...new Set([...first, ...(Object.keys(tools) as ToolId[])])].filter((id) => !elsewhere.includes(id));
  return ids.flatMap((_, at) => (at % 2 === 0 ? [ids.slice(at, at + 2)] : []));
};
