import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { reportError } from '../errorReports/reportError';
import { drawPhoto } from './drawPhoto';
import type { CameraProps } from './types';

const WANTED = { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1080 } };

type Zooming = MediaTrackCapabilities & { zoom?: { min: number; max: number } };

/** Most browsers can't zoom a camera: there the picture stays as it is. */
const zoomTo = async (track: MediaStreamTrack, share: number) => {
  const { zoom }: Zooming = track.getCapabilities();
  if (zoom) await track.applyConstraints({ advanced: [{ zoom: zoom.min + share * (zoom.max - zoom.min) }] } as object);
};

export const Camera = ({ zoom, onReady, onMissing, ref }: CameraProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const track = useRef<MediaStreamTrack | undefined>(undefined);
  const reportReady = useEffectEvent(onReady);
  const reportMissing = useEffectEvent(onMissing);

  useEffect(() => {
    let isOpen = true;
    const start = async () => {
      const stream = await navigator.mediaDevices.getUserMedia({ video: WANTED });
      track.current = stream.getVideoTracks()[0];
      if (!isOpen) track.current?.stop();
      if (!isOpen || !video.current) return;
      track.current?.addEventListener('ended', reportMissing);
      video.current.srcObject = stream;
      // The camera is only ready once its picture is visible.
      await video.current.play();
      if (isOpen) reportReady();
    };
    start().catch((error) => {
      reportError(error, { unless: ['NotAllowedError', 'NotFoundError'] });
      if (isOpen) reportMissing();
    });
    return () => {
      isOpen = false;
      track.current?.stop();
    };
  }, []);

  useEffect(() => {
    if (track.current) zoomTo(track.current, zoom);
  }, [zoom]);

  useImperativeHandle(ref, () => ({
    takePhoto: async () =>
      video.current ? drawPhoto({ picture: await createImageBitmap(video.current), quality: 1 }) : undefined,
  }));

  return <video ref={video} playsInline muted style={FILLING} />;
};

const FILLING = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;
