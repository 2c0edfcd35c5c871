import { wrapHtml } from './wrapHtml';

/** The data that a page in a frame sends to the app: a message, or a pressed link to another app. */
export type FrameMessage = { text: string } | { link: string };

/** The frame of an HTML text has no origin, so nothing can be injected from outside. This script is part of the text. */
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
