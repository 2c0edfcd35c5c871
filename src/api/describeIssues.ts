import type { z } from 'zod';

/** All errors of a schema check in one line: "age: expected number; meals.0.name: expected string". */
export const describeIssues = ({ issues }: z.ZodError) =>
  issues.map(({ path, message }) => (path.length > 0 ? `${path.join('.')}: ${message}` : message)).join('; ');
