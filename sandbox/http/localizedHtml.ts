import type { LocalText } from '../world/LocalText';

/**
 * The services' own pages speak the app's language: they hold every text in all three, and the page shows the one that
 * its element <html> names.
 */
export const localizedHtml = (words: LocalText) =>
  (['en', 'th', 'id'] as const).map((language) => `<span lang="${language}">${words[language]}</span>`).join('');

export const languageStyle = `
  span[lang] { display: none }
  html:lang(en) span:lang(en), html:lang(th) span:lang(th), html:lang(id) span:lang(id) { display: inline }`;

/** The language is the app's, whose storage the page shares; elsewhere it is the phone's. */
export const languageScript = (fallback: string) => `<script>
  const spoken = [localStorage.getItem('lang'), navigator.language.slice(0, 2), '${fallback}'];
  document.documentElement.lang = spoken.find((lang) => ['en', 'th', 'id'].includes(lang));
</script>`;
