import { reportError } from '@/platform/errorReports/reportError';

/** A reading comes to its page as a text. Undefined if there is nothing to read in it. */
export const readingFrom = <Reading extends object>(text: string | undefined, part: keyof Reading) => {
  try {
    const reading: Reading | undefined = JSON.parse(text ?? '');
    return reading?.[part] ? reading : undefined;
  } catch (error) {
    return reportError(error, { unless: 'SyntaxError' });
  }
};
