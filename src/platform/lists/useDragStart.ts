/** Props for a horizontal list. They call `onDrag` each time the user begins to drag it. */
export const useDragStart = (onDrag: () => void) => ({ onScrollBeginDrag: onDrag });
