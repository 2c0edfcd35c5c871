export const vibrate = (milliseconds: number) => {
  navigator.vibrate?.(milliseconds);
};
