const MAX_LENGTH = 80;

/** A title as the name of a file: a shop's words may hold what leads to another folder or no system takes. */
export const fileNameOf = (title: string) =>
  title
    // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what it looks for
    .replace(/[/\\:*?"<>|\u0000-\u001f\u007f-\u009f]/g, '_')
    .replace(/^\.+/, '')
    .slice(0, MAX_LENGTH)
    // Half of a character that takes two places.
    .replace(/[\ud800-\udbff]$/, '') || 'screenshot';
