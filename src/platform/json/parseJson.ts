import { reportError } from '../errorReports/reportError';

/** Returns undefined for invalid JSON, such as an empty or truncated text. */
export const parseJson = (...given: Parameters<typeof JSON.parse>): unknown => {
  try {
    return JSON.parse(...given);
  } catch (error) {
    return reportError(error, { unless: 'SyntaxError' });
  }
};
