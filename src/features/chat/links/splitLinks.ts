/** What an address can hold: Thai has no blanks between words, and goes on right behind it. */
const LINK = /(?:https?:\/\/|www\.(?=[\da-z]))[!#-;=?-Z_a-z~]+/gi;

/** The sentence's own marks don't belong to the address at its end. A bracket does if it was opened there. */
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

/** Links that begin with "www." lack their scheme. */
export const addressOf = (link: string) => (/^https?:/i.test(link) ? link : `https://${link}`);

/** A text as it is drawn: words and links in turn. */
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

/** Each once, in the order in which they come. */
export const linksIn = (text: string) => [
  ...new Set(splitLinks(text).flatMap((part) => (part.isLink ? [part.text] : []))),
];
