export const packageLink = (id: number) => `korvelle://product/details/${id}`;

/** Opens with a package. */
export const startAtPackage = (id: number) => ({ lang: 'en', link: packageLink(id) });
