export const packageLink = (id: number) => `korvelle://product/details/${id}`;

/** Opens with a package. A person who shares the position already is not asked for it in the middle. */
export const openAt = (id: number) => ({
  lang: 'en',
  link: packageLink(id),
  context: { permissions: ['geolocation'], geolocation: { latitude: 13.7563, longitude: 100.5018 } },
});
