/*
 * Builds the complete HTML page around a title and ready-made content. The texts go through
 * `localizedHtml`, and its style and script are added to the same page. The banners above and
 * below `main` are built once at load, since they are the same for all pages, and a bare page
 * leaves both groups out.
 */
import { languageScript, languageStyle, localizedHtml } from '../http/localizedHtml';
import { page } from '../http/page';
import { type LocalText, text } from '../world/LocalText';

/**
 * `main` is a column at least as tall as the screen, so the auto top margin of `.open` pushes the
 * button to the bottom of a short page. The selectors must match the class names and ids in
 * `above` and `below`.
 */
const style = `${languageStyle}
  body { background: #fff; padding-bottom: 40px }
  main { display: flex; flex-direction: column; min-height: 100vh; padding: 20px 20px 32px; max-width: 640px; margin: auto }
  h1 { font-size: 24px; line-height: 1.3; margin: 4px 56px 14px 0 }
  p { margin: 0 0 14px; color: #3c4f5d }
  img { width: 100%; border-radius: 14px; margin-bottom: 16px; display: block }
  .open { margin-top: auto; padding: 14px; border-radius: 26px; text-align: center }
  .open { background: #338bff; color: #fff; text-decoration: none; font-weight: 600 }
  .header, .mobile-footer, .tavoro-floating-footer { background: #143866; color: #fff; padding: 14px 20px }
  .header { font-weight: 700 }
  .sidebar-policy, .smartbanner, .cookiealert, .in-app__hide { background: #eef4fa; padding: 12px 20px; font-size: 14px }
  .ruvo-ai-icon { position: fixed; right: 16px; bottom: 84px; width: 56px; height: 56px; border-radius: 28px }
  .ruvo-ai-icon { background: #51c7fe; color: #fff; display: grid; place-items: center }
  #tavoro-app-overlay { position: fixed; inset: auto 0 0; background: #fffbe8; padding: 16px 20px }
  #tavoro-app-footer { padding: 14px 20px; background: #f5f8fa }`;

/**
 * `app` is used in four places: the top banner, the hidden line, the app footer and the overlay.
 */
const WORDS = {
  app: text('Get the Tavoro app', 'ดาวน์โหลดแอป Tavoro', 'Unduh aplikasi Tavoro'),
  cookies: text('This site uses cookies.', 'เว็บไซต์นี้ใช้คุกกี้', 'Situs ini memakai cookie.'),
  policies: text('Policies', 'นโยบาย', 'Kebijakan'),
  footer: text('Clinics · Articles · Help', 'คลินิก · บทความ · ช่วยเหลือ', 'Klinik · Artikel · Bantuan'),
  talk: text('Talk to us', 'คุยกับเรา', 'Hubungi kami'),
};

/**
 * `content` goes into the page as it is, so the caller must pass finished HTML. `title` is
 * localized in the heading, but the document title takes its English text.
 */
type Content = {
  title: LocalText;
  language: string;
  /** HTML between the heading and the button. */
  content: string;
  /** The app link that the button opens. */
  link?: string;
  /**
   * Shown only together with `link`; if either is missing, the page has no button.
   */
  button?: LocalText;
  /** The page is shown inside the app, without the website's header and footer. */
  isBare?: boolean;
};

const above = `<div class="smartbanner">${localizedHtml(WORDS.app)}</div>
<div class="header">Tavoro</div>
<aside class="sidebar-policy">${localizedHtml(WORDS.policies)}</aside>`;

/**
 * The app finds these parts by class or id, so a renamed one would stay visible there.
 */
const below = `<p class="in-app__hide">${localizedHtml(WORDS.app)}</p>
<div class="ruvo-ai-icon">AI</div>
<footer class="mobile-footer">${localizedHtml(WORDS.footer)}</footer>
<div id="tavoro-app-footer">${localizedHtml(WORDS.app)}</div>
<div class="tavoro-floating-footer">${localizedHtml(WORDS.talk)}</div>
<div class="cookiealert">${localizedHtml(WORDS.cookies)}</div>
<div id="tavoro-app-overlay">${localizedHtml(WORDS.app)}</div>`;

/** A page of the shop's website, with header, footer and banners. The app has to hide them. */
export const siteFrame = ({ title, language, content, link, button, isBare = false }: Content) =>
  page({
    title: title.en,
    language,
    style,
    body: `${languageScript(language)}
${isBare ? '' : above}
<main>
  <h1>${localizedHtml(title)}</h1>
  ${content}
  ${link && button ? `<a class="open" href="${link}">${localizedHtml(button)}</a>` : ''}
</main>
${isBare ? '' : below}`,
  });
