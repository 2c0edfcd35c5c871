/*
 * Plays a sound through expo-audio and turns its status events into states for the caller. Two
 * variables connect the events with the methods: condition tells prepare what has to happen before
 * the sound can play again, and start holds the callbacks of the latest play. That play resolves
 * at the first status with audible progress, and rejects at one with an error.
 */
import { type AudioStatus, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { ExpectedError } from '../errorReports/reportError';
import type { Player, PlayerOptions } from './types';

const REPORT_INTERVAL_MS = 250;

const setMode = (playsInBackground: boolean) =>
  setAudioModeAsync({
    shouldPlayInBackground: playsInBackground,
    playsInSilentMode: true,
    interruptionMode: 'doNotMix',
    shouldRouteThroughEarpiece: false,
    allowsRecording: false,
    allowsBackgroundRecording: false,
  });

/** Plays a file on the phone or a URL. */
export const createPlayer = (uri: string, { loop = false, lockScreenTitle, onState }: PlayerOptions = {}): Player => {
  const player = createAudioPlayer({ uri }, { updateInterval: REPORT_INTERVAL_MS });
  player.loop = loop;
  /** After a failure the sound has to be loaded again, and after its end it has to be rewound. */
  let condition: 'good' | 'failed' | 'ended' = 'good';
  let start: { done: () => void; fail: (error: Error) => void } | undefined;

  const handleStatus = ({ playing, isBuffering, didJustFinish, currentTime, duration, error }: AudioStatus) => {
    if (didJustFinish) condition = 'ended';
    if (error) {
      condition = 'failed';
      start?.fail(new ExpectedError(error));
    }
    const isPlaying = playing && !isBuffering && !error;
    // Runs at each status while the sound plays; once the promise is settled, further calls do
    // nothing.
    if (isPlaying) start?.done();
    onState?.({ isPlaying, position: currentTime * 1000, length: duration * 1000 });
  };
  const subscription = player.addListener('playbackStatusUpdate', handleStatus);

  const prepare = async () => {
    // Set before each play, because the mode applies to the whole app, and another player may have
    // chosen differently about the background.
    await setMode(lockScreenTitle !== undefined);
    if (lockScreenTitle) player.setActiveForLockScreen(true, { title: lockScreenTitle });
    if (condition === 'failed') player.replace({ uri });
    if (condition === 'ended') await player.seekTo(0);
    condition = 'good';
  };

  return {
    play: async () => {
      await prepare();
      await new Promise<void>((done, fail) => {
        start = { done, fail };
        player.play();
      });
    },
    pause: () => {
      player.pause();
      // Without this, a play that is paused before its first sound would stay pending.
      start?.done();
    },
    // The package counts in seconds, the callers in milliseconds.
    seek: (milliseconds) => player.seekTo(milliseconds / 1000),
    close: () => {
      // Removed first, so that the steps below no longer reach onState.
      subscription.remove();
      start?.done();
      player.pause();
      player.remove();
      player.release();
    },
  };
};
