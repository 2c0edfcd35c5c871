/** Does nothing: the launch screen is part of the HTML page, and stays until it is hidden. */
export const keepLaunchScreen = (): void => {};

let endLaunch = () => {};

/** Resolves when a page can do more than its first render: in the browser, once it is visible. */
export const afterLaunch = new Promise<void>((done) => {
  endLaunch = done;
});

export const hideLaunchScreen = async (): Promise<void> => {
  const screen = document.getElementById('launch');
  // While the launch screen fades, the page can already be used.
  screen?.style.setProperty('pointer-events', 'none');
  await screen?.animate({ opacity: 0 }, 300).finished;
  screen?.remove();
  endLaunch();
};
