/** The page itself brings the launch screen; it stays until it is told to go. */
export const keepLaunchScreen = (): void => {};

let endLaunch = () => {};

/** When a page can afford more work than its first drawing: now that it can be seen. */
export const afterLaunch = new Promise<void>((done) => {
  endLaunch = done;
});

export const hideLaunchScreen = async (): Promise<void> => {
  const screen = document.getElementById('launch');
  // While it fades, the page can be seen, and touched.
  screen?.style.setProperty('pointer-events', 'none');
  await screen?.animate({ opacity: 0 }, 300).finished;
  screen?.remove();
  endLaunch();
};
