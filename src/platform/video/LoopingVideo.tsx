import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import type { LoopingVideoProps } from './types';
import { onHideVideos } from './withoutVideos';

/** A silent moving picture that fills its box, without buttons. */
export const LoopingVideo = ({ uri, isMoving, style }: LoopingVideoProps) => {
  const player = useVideoPlayer(uri, (fresh) => {
    fresh.loop = true;
    fresh.muted = true;
    // What the person listens to goes on.
    fresh.audioMixingMode = 'mixWithOthers';
    // It never ends, and the phone would stay awake as long.
    fresh.keepScreenOnWhilePlaying = false;
  });
  useEffect(() => {
    if (isMoving) player.play();
    else player.pause();
  }, [player, isMoving]);
  const [isAside, setAside] = useState(false);
  useEffect(() => onHideVideos(setAside), []);

  if (isAside) return null;
  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="cover"
      // Any other surface ignores the round corners around it.
      surfaceType="textureView"
      aria-hidden
      style={style}
    />
  );
};
