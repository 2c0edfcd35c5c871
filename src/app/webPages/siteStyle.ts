import { HIDE_ELEMENT_CLASSNAME } from '@/base/config';

/** Parts of the website that are only for visitors without the app. */
const HIDDEN = [
  `.${HIDE_ELEMENT_CLASSNAME}`,
  '.mobile-footer',
  '.sidebar-policy',
  '.header',
  '.ruvo-ai-icon',
  '.smartbanner',
  '#tavoro-app-overlay',
  '#tavoro-app-footer',
  '.cookiealert',
  '.tavoro-floating-footer',
];

export const SITE_STYLE = `${HIDDEN.join(', ')} { display: none !important; }`;
