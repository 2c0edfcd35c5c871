/** The service writes in the app's three languages. */
export const asLocale = (lang: string) => (lang === 'th' || lang === 'id' ? lang : 'en');
