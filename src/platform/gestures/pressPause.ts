/** Two taps of a double tap come no further apart. */
const DOUBLE_TAP = 350;

let end = 0;

/** The page in front changed: a second tap was meant for the one before. */
export const pausePresses = () => {
  end = performance.now() + DOUBLE_TAP;
};

/** Whether a press of this time is left out. */
export const isPaused = (time: number) => time < end;
