export const packageLink = (id: number) => `korvelle://product/details/${id}`;

/** Setup for a journey that starts at a package's page. */
export const startAtPackage = (id: number) => ({ lang: 'en', link: packageLink(id) });
