/** Ends at the first character that no URL has: Thai text goes on right behind a link, without a space. */
const LINK = /(?:https?:\/\/|www\.(?=[\da-z]))[!#-;=?-Z_a-z~]+/gi;

/** Cuts off the sentence's punctuation behind a link. A closing bracket stays if the link has the opening one. */
const withoutMarks = (link: string): string => {
  let end = link.length;
  let unopened = link.split(')').length - link.split('(').length;
  for (; end > 0; end -= 1) {
    const last = link[end - 1] ?? '';
    if (last === ')' && unopened > 0) unopened -= 1;
    else if (!".,;:!?*'".includes(last)) break;
  }
  return link.slice(0, end);
};

/** Adds the scheme that links with "www." lack. */
export const addressOf = (link: string) => (/^https?:/i.test(link) ? link : `https://${link}`);

/** Splits a text into words and links, in their order. */
export const splitLinks = (text: string): { text: string; isLink: boolean }[] => {
  const parts: { text: string; isLink: boolean }[] = [];
  let end = 0;
  for (const { 0: found, index } of text.matchAll(LINK)) {
    const link = withoutMarks(found);
    if (!URL.canParse(addressOf(link))) continue;
    if (index > end) parts.push({ text: text.slice(end, index), isLink: false });
    parts.push({ text: link, isLink: true });
    end = index + link.length;
  }
  if (end < text.length) parts.push({ text: text.slice(end), isLink: false });
  return parts;
};

/** The links of a text, in their order and without duplicates. */
export const linksIn = (text: string) => [
  ...new Set(splitLinks(text).flatMap((part) => (part.isLink ? [part.text] : []))),
];
