/** Other sites' pages are the browser's own affair; those of this one have left cookies. */
export const clearWebPageData = async (): Promise<void> => {
  for (const cookie of document.cookie.split('; ')) {
    const [name] = cookie.split('=');
    // biome-ignore lint/suspicious/noDocumentCookie: the other way isn't known to every browser
    if (name) document.cookie = `${name}=; path=/; max-age=0`;
  }
};

export const clearRemainingWebPageData = () => {};
