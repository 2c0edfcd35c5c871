/** Deletes the cookies of our own origin. Those of other sites belong to the browser. */
export const clearWebPageData = async (): Promise<void> => {
  for (const cookie of document.cookie.split('; ')) {
    const [name] = cookie.split('=');
    // biome-ignore lint/suspicious/noDocumentCookie: the other way isn't known to every browser
    if (name) document.cookie = `${name}=; path=/; max-age=0`;
  }
};

export const clearRemainingWebPageData = () => {};
