import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { reportError } from '../errorReports/reportError';
import type { LoopingVideoProps } from './types';

export const LoopingVideo = ({ uri, isMoving, style }: LoopingVideoProps) => {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (isMoving) {
      // Browsers refuse to play while they save power, or if the file can't be reached.
      video.current?.play().catch((error) => reportError(error, { unless: ['NotAllowedError', 'NotSupportedError'] }));
    } else video.current?.pause();
  }, [uri, isMoving]);
  return (
    <View aria-hidden style={style}>
      <video ref={video} src={uri} loop muted playsInline style={FILLING} />
    </View>
  );
};

const FILLING = { display: 'block', width: '100%', height: '100%', objectFit: 'cover' } as const;
