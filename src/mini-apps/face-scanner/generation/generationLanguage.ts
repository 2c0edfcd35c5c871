/** The scanner writes in three languages; who reads another gets Thai. */
export const generationLanguage = (lang: string) => (lang === 'en' || lang === 'id' ? lang : 'th');
