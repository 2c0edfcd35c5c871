/** Removes `<script>` and `<style>` elements with their content. */
export const cleanHtml = (html: string) => html.replace(/<(script|style)\b[^>]*>[\s\S]*?<\/\1\s*>/gi, '');
