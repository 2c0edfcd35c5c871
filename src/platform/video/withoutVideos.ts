const videos = new Set<(isAside: boolean) => void>();

/** For a video that is there: what takes it away, and brings it back. */
export const onHideVideos = (step: (isAside: boolean) => void) => {
  videos.add(step);
  return () => {
    videos.delete(step);
  };
};

/** Until the system no longer draws them. */
const HIDING_MS = 50;

/** For a picture of the page: it would have the videos last, over all that lies on them. */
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
