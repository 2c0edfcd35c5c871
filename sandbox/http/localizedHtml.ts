import type { LocalText } from '../world/LocalText';

/**
 * A text for the services' own web pages. It contains all three languages, and `languageStyle` shows the one that is set for
 * `<html>`.
 */
export const localizedHtml = (words: LocalText) =>
  (['en', 'th', 'id'] as const).map((language) => `<span lang="${language}">${words[language]}</span>`).join('');

export const languageStyle = `
  span[lang] { display: none }
  html:lang(en) span:lang(en), html:lang(th) span:lang(th), html:lang(id) span:lang(id) { display: inline }`;

/** Sets the page's language: that of the app, if both share their storage, or else that of the phone. */
export const languageScript = (fallback: string) => `<script>
  const spoken = [localStorage.getItem('lang'), navigator.language.slice(0, 2), '${fallback}'];
  document.documentElement.lang = spoken.find((lang) => ['en', 'th', 'id'].includes(lang));
</script>`;
