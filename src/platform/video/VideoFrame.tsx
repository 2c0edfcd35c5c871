import { Image } from 'expo-image';
import { createVideoPlayer, type VideoThumbnail } from 'expo-video';
import { useEffect, useState } from 'react';
import { ExpectedError, reportError } from '../errorReports/reportError';
import type { VideoFrameProps } from './types';

/** In seconds: many videos start with a dark picture. */
const MOMENT = 1;

/** A still picture from a video. Stays empty if there is none. */
export const VideoFrame = ({ uri, style }: VideoFrameProps) => {
  const [frame, setFrame] = useState<VideoThumbnail>();

  useEffect(() => {
    const player = createVideoPlayer(uri);
    let isThere = true;
    const take = async () => {
      const [taken] = await player.generateThumbnailsAsync(MOMENT);
      if (isThere) setFrame(taken);
    };
    take()
      .catch((cause) => reportError(new ExpectedError('The video has no still picture', { cause })))
      .finally(() => player.release());
    return () => {
      isThere = false;
    };
  }, [uri]);

  return <Image source={frame} contentFit="cover" aria-hidden style={style} />;
};
