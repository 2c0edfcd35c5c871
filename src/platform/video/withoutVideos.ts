const videos = new Set<(isAside: boolean) => void>();

/** Registers a mounted video. `step` is called with true to hide it, and with false to show it again. */
export const onHideVideos = (step: (isAside: boolean) => void) => {
  videos.add(step);
  return () => {
    videos.delete(step);
  };
};

/** How long the system takes to hide them. */
const HIDING_MS = 50;

/** Hides all videos while a picture of the page is taken: there they would cover everything that lies over them. */
export const withoutVideos = async <Result>(take: () => Promise<Result>) => {
  if (videos.size === 0) return take();
  for (const step of videos) step(true);
  try {
    await new Promise((done) => setTimeout(done, HIDING_MS));
    return await take();
  } finally {
    for (const step of videos) step(false);
  }
};
