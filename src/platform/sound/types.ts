import type { LocalFile } from '../files/types';

/** What was recorded, in a file of its own. */
export type RecordedAudio = LocalFile & { milliseconds: number };

export type Recording = {
  /** How long it is by now, in milliseconds. */
  getLength: () => number;
  /** The phone has ended it: the app left the screen, or the microphone was taken away. The file has what was heard until then. */
  isInterrupted: () => boolean;
  /** Ends it and hands out the file, as often as it is asked for. */
  stop: () => Promise<RecordedAudio>;
  /** Ends it and leaves no file. */
  cancel: () => Promise<void>;
};

/** One recording as the host makes it. */
export type Microphone = {
  /** Also when the host ends it by itself. */
  ended: Promise<unknown>;
  /** Asked for once. Rejects when nothing was heard. */
  finish: () => Promise<RecordedAudio>;
};

export type PlayerState = {
  isPlaying: boolean;
  /** In milliseconds; the length is 0 until it is known. */
  position: number;
  length: number;
};

export type PlayerOptions = {
  /** Starts again at its end. */
  loop?: boolean;
  /** With it the sound goes on while the screen is off, which then names it so. Any other is silent meanwhile. */
  lockScreenTitle?: string;
  onState?: (state: PlayerState) => void;
};

export type Player = {
  /** Waits for the first sound. Rejects when there is none to be had. */
  play: () => Promise<void>;
  pause: () => void;
  seek: (milliseconds: number) => Promise<void>;
  /** Silence for good. */
  close: () => void;
};
