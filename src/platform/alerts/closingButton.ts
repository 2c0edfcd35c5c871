import type { AlertButton } from './AlertContent';

let text = 'OK';

export const nameClosingButton = (name: string) => {
  text = name;
};

/** Closes an alert that only tells something. */
export const closingButton = (): AlertButton => ({ text });
