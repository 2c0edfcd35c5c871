/** Pages of other origins can do everything in a frame but replace the app itself. */
const FOREIGN_PAGE = 'allow-scripts allow-same-origin allow-forms allow-popups allow-modals allow-downloads';

/** An HTML text gets no origin, and so no access to what the app has stored. */
const HTML_TEXT = 'allow-scripts allow-forms allow-popups';

/** The value of a frame's `sandbox`; none for a page of our own origin. */
export const frameRights = (address: string | undefined) => {
  if (!address) return HTML_TEXT;
  return new URL(address).origin === location.origin ? undefined : FOREIGN_PAGE;
};
