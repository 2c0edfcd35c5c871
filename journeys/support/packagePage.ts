export const packageLink = (id: number) => `korvelle://product/details/${id}`;

/** Opens with a package. */
export const openAt = (id: number) => ({ lang: 'en', link: packageLink(id) });
