import { wrapHtml } from './wrapHtml';

/** What a page in a frame tells the app around it: what it says, and which of another app's links was pressed. */
export type FrameMessage = { text: string } | { link: string };

/** The frame of an HTML text has no origin, so nothing can be put into it from outside: the text brings it along. */
const bridge = `
  const say = (message) => parent.postMessage(message, '*');
  window.ReactNativeWebView = { postMessage: (text) => say({ text: String(text) }) };
  addEventListener('click', (event) => {
    const link = event.target.closest?.('a[href]')?.href;
    if (!link || /^(https?|about):/.test(link)) return;
    event.preventDefault();
    say({ link });
  });
`;

export const htmlPage = (html: string, style = '', script = '') =>
  `${wrapHtml(html)}<style>${style}</style><script>{${bridge}}</script><script>${script}</script>`;
