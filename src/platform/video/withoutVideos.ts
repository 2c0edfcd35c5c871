const videos = new Set<(isHidden: boolean) => void>();

/** Registers a mounted video. `setHidden` is called with true to hide it, and with false to show it again. */
export const onHideVideos = (setHidden: (isHidden: boolean) => void) => {
  videos.add(setHidden);
  return () => {
    videos.delete(setHidden);
  };
};

/** How long the system takes to hide them. */
const HIDING_MS = 50;

/** Hides all videos while a picture of the page is taken: there they would cover everything that lies over them. */
export const withoutVideos = async <Result>(take: () => Promise<Result>) => {
  if (videos.size === 0) return take();
  for (const setHidden of videos) setHidden(true);
  try {
    await new Promise((done) => setTimeout(done, HIDING_MS));
    return await take();
  } finally {
    for (const setHidden of videos) setHidden(false);
  }
};
