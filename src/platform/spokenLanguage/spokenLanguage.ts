/** A phone's screen reader hears by itself which language a text is in. */
export const setSpokenLanguage = (_lang: string): void => {};
