/** One text in the three languages of the app. */
export type LocalText = { en: string; th: string; id: string };

export const text = (en: string, th = en, id = en): LocalText => ({ en, th, id });
