import { reportError } from '../errorReports/reportError';

/** Nothing for a text that can't be read, as an empty or a cut one. */
export const parseJson = (...given: Parameters<typeof JSON.parse>): unknown => {
  try {
    return JSON.parse(...given);
  } catch (error) {
    return reportError(error, { unless: 'SyntaxError' });
  }
};
