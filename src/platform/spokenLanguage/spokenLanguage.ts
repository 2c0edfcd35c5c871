/** Does nothing: a phone's screen reader detects the language of a text. */
export const setSpokenLanguage = (_lang: string): void => {};
