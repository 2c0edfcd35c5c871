import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import type { LoopingVideoProps } from './types';
import { onHideVideos } from './withoutVideos';

/** A muted video in a loop, without controls. */
export const LoopingVideo = ({ uri, isMoving, style }: LoopingVideoProps) => {
  const player = useVideoPlayer(uri, (fresh) => {
    fresh.loop = true;
    fresh.muted = true;
    // Other sound on the phone keeps playing.
    fresh.audioMixingMode = 'mixWithOthers';
    // The video never ends, so the screen would never turn off.
    fresh.keepScreenOnWhilePlaying = false;
  });
  useEffect(() => {
    if (isMoving) player.play();
    else player.pause();
  }, [player, isMoving]);
  const [isHidden, setHidden] = useState(false);
  useEffect(() => onHideVideos(setHidden), []);

  if (isHidden) return null;
  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="cover"
      // All other surfaces ignore round corners.
      surfaceType="textureView"
      aria-hidden
      style={style}
    />
  );
};
