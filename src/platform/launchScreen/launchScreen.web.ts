/** The page itself brings the launch screen; it stays until it is told to go. */
export const keepLaunchScreen = (): void => {};

export const hideLaunchScreen = async (): Promise<void> => {
  const screen = document.getElementById('launch');
  if (!screen) return;
  await screen.animate({ opacity: 0 }, 300).finished;
  screen.remove();
};
