import type { AlertButton } from './AlertContent';

let text = 'OK';

export const nameClosingButton = (name: string) => {
  text = name;
};

/** The only button of an alert that just informs. */
export const closingButton = (): AlertButton => ({ text });
