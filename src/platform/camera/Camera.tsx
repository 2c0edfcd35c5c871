import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { CameraProps } from './types';

/** The live picture of the back camera. */
export const Camera = ({ isFlashOn, zoom, onReady, onMissing, ref }: CameraProps) => {
  const view = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      const photo = await view.current?.takePictureAsync({ quality: 1, exif: false, shutterSound: true });
      return photo && { uri: photo.uri, width: photo.width, height: photo.height };
    },
  }));
  return (
    <CameraView
      ref={view}
      facing="back"
      flash={isFlashOn ? 'on' : 'off'}
      zoom={zoom}
      onCameraReady={onReady}
      onMountError={onMissing}
      style={StyleSheet.absoluteFill}
    />
  );
};
