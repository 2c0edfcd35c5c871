/** Services return the parts of a report in changing forms. Only text can be shown. */
export const asText = (part: unknown) => (typeof part === 'string' ? part : '');

export const asTexts = (part: unknown) => (Array.isArray(part) ? part.map(asText).filter(Boolean) : []);
