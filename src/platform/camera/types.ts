import type { Ref } from 'react';

/** A picture in a file of its own, a JPEG. */
export type Photo = {
  uri: string;
  width: number;
  height: number;
  /** Of the file that it was among the phone's photos, if that had one. */
  name?: string;
};

export type Square = { x: number; y: number; side: number };

/** Without a height, as high as it gets. */
export type Box = { width: number; height?: number };

export type CameraRef = { takePhoto: () => Promise<Photo | undefined> };

export type CameraProps = {
  isFlashOn: boolean;
  /** From 0 to 1, as far as the camera goes. */
  zoom: number;
  onReady: () => void;
  /** There is none, or it can't be used. */
  onMissing: () => void;
  ref?: Ref<CameraRef>;
};
