/** Without it a browser reads Thai texts out with an English voice, and offers to translate them. */
export const setSpokenLanguage = (lang: string): void => {
  document.documentElement.lang = lang;
};
