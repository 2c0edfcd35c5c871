import type { LocalFile } from '../files/types';

export type RecordedAudio = LocalFile & { milliseconds: number };

export type Recording = {
  /** The length so far, in milliseconds. */
  getLength: () => number;
  /** Whether the system has ended the recording: the app was left, or the microphone taken away. The file ends there. */
  isInterrupted: () => boolean;
  /** Ends the recording and returns its file. Can be called again. */
  stop: () => Promise<RecordedAudio>;
  /** Ends the recording and deletes its file. */
  cancel: () => Promise<void>;
};

/** One recording, as phone and browser implement it. */
export type Microphone = {
  /** Resolves when the recording has ended, also if the system ended it. */
  ended: Promise<unknown>;
  /** Only called once. Rejects if nothing was recorded. */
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
  /** With a title for the lock screen, the sound goes on while the screen is off. Otherwise it pauses. */
  lockScreenTitle?: string;
  onState?: (state: PlayerState) => void;
};

export type Player = {
  /** Resolves when playback starts. Rejects if it can't. */
  play: () => Promise<void>;
  pause: () => void;
  seek: (milliseconds: number) => Promise<void>;
  /** Stops the sound and frees the player. */
  close: () => void;
};
