/** The window has to be gone before the chat comes. */
const WINDOW_LEAVES = 150;

export const askAfterClosing = (onClose: () => void, onChat: () => void) => {
  onClose();
  setTimeout(onChat, WINDOW_LEAVES);
};
