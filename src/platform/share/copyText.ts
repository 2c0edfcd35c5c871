/**
 * Puts a text on the clipboard; the package is loaded only when something is copied.
 */
export const copyText = async (text: string) => {
  const { setStringAsync } = await import('expo-clipboard');
  await setStringAsync(text);
};
