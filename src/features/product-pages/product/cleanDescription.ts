/** Pictures that only the shop's website shows, and the empty blocks that they leave. */
const SITE_ONLY = [
  /<img(?=[^>]*class=["'][^"']*(?:in-app__hide|desktop-element-things)[^"']*["'])[^>]*>/g,
  /<figure>\s*<\/figure>/g,
  /<p>\s*<\/p>/g,
];

export const cleanDescription = (html: string) => SITE_ONLY.reduce((text, part) => text.replace(part, ''), html);
