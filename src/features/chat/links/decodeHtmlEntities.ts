/** Replaced in this order: "&amp;quot;" becomes a quotation mark, but "&amp;lt;" only "&lt;". */
const NAMED = [
  ['&lt;', '<'],
  ['&gt;', '>'],
  ['&amp;', '&'],
  ['&quot;', '"'],
  ['&#39;', "'"],
  ['&apos;', "'"],
  ['&nbsp;', ' '],
  ['&copy;', '©'],
  ['&reg;', '®'],
  ['&trade;', '™'],
  ['&hellip;', '…'],
  ['&mdash;', '—'],
  ['&ndash;', '–'],
  ['&lsquo;', "'"],
  ['&rsquo;', "'"],
  ['&ldquo;', '"'],
  ['&rdquo;', '"'],
] as const;

const isCharacter = (code: number) => code <= 0x10ffff && (code < 0xd800 || code > 0xdfff);

const characterOr = (reference: string, code: number) => (isCharacter(code) ? String.fromCodePoint(code) : reference);

/** Decodes HTML entities, which some of the assistant's messages contain: "Tom &amp; Jerry". */
export const decodeHtmlEntities = (text: string) =>
  NAMED.reduce((decoded, [reference, character]) => decoded.replaceAll(reference, character), text)
    .replace(/&#(\d+);/g, (reference, digits) => characterOr(reference, Number(digits)))
    .replace(/&#x([\da-f]+);/gi, (reference, digits) => characterOr(reference, Number.parseInt(digits, 16)));
