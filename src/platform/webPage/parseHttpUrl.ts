/** Returns the URL only if it is http or https: files, scripts and links to other apps must not load in a web page. */
export const parseHttpUrl = (url: string | undefined) =>
  url && /^https?:\/\//i.test(url.trim()) && URL.canParse(url) ? url.trim() : undefined;
