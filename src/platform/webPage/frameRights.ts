/** What a page from elsewhere may do in a frame: all but take the app's own place. */
export const FOREIGN_PAGE = 'allow-scripts allow-same-origin allow-forms allow-popups allow-modals allow-downloads';

/** An HTML text runs without an origin, far from anything that the app has stored. */
export const HTML_TEXT = 'allow-scripts allow-forms allow-popups';
