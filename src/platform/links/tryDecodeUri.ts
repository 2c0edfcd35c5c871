import { reportError } from '../errorReports/reportError';

/** Decodes a URI component. Returns undefined if it was never encoded, as in "50% off". */
export const tryDecodeUri = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch (error) {
    return reportError(error, { unless: 'URIError' });
  }
};
