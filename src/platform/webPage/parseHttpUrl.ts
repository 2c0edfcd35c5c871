/** The address when it is one of the web. Files, scripts and other apps' links have no business in a page of ours. */
export const parseHttpUrl = (url: string | undefined) =>
  url && /^https?:\/\//i.test(url.trim()) && URL.canParse(url) ? url.trim() : undefined;
