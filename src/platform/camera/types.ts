import type { Ref } from 'react';

/** A JPEG file. */
export type Photo = {
  uri: string;
  width: number;
  height: number;
  /** The name of the original file, if the photo was chosen on the phone. */
  name?: string;
};

export type Square = { x: number; y: number; side: number };

/** The limits of a photo's size. `share` is one of its own width and height. */
export type Box = { width?: number; height?: number; share?: number };

export type CameraRef = { takePhoto: () => Promise<Photo | undefined> };

export type CameraProps = {
  isFlashOn: boolean;
  /** From 0 to 1, the camera's maximum. */
  zoom: number;
  onReady: () => void;
  /** Called if there is no camera or it can't be used. */
  onMissing: () => void;
  ref?: Ref<CameraRef>;
};
