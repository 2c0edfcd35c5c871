/** Services write the parts of a report in whatever form they like; words can be shown. */
export const asText = (part: unknown) => (typeof part === 'string' ? part : '');

export const asTexts = (part: unknown) => (Array.isArray(part) ? part.map(asText).filter(Boolean) : []);
