const MAX_LENGTH = 80;

/** Turns a title into a file name. Titles from the shop may contain slashes, or characters that a system refuses. */
export const fileNameOf = (title: string) =>
  title
    // biome-ignore lint/suspicious/noControlCharactersInRegex: control characters are to be replaced
    .replace(/[/\\:*?"<>|\u0000-\u001f\u007f-\u009f]/g, '_')
    .replace(/^\.+/, '')
    .slice(0, MAX_LENGTH)
    // The cut may have left half of an emoji.
    .replace(/[\ud800-\udbff]$/, '') || 'screenshot';
