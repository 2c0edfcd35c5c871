/** Takes out scripts and styles with all that is in them. */
export const cleanHtml = (html: string) => html.replace(/<(script|style)\b[^>]*>[\s\S]*?<\/\1\s*>/gi, '');
