/** The attributes of a button that can stay pressed. Browsers read the first one, phones only the second. */
export const pressedState = (isPressed: boolean) => ({
  'aria-pressed': isPressed,
  accessibilityState: { selected: isPressed },
});
