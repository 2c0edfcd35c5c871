/*
 * Plays a sound with an audio element and reports its state at each event in CHANGES. Without a
 * title for the lock screen, the sound pauses when the app goes to the background and resumes when
 * it returns; isWaiting marks such a pause, so that a sound the user had paused stays silent.
 * Position, length and failure are read from the element itself.
 */
import { onAppStateChange } from '../appState/appState';
import { ExpectedError, reportError } from '../errorReports/reportError';
import type { Player, PlayerOptions } from './types';

const CHANGES = ['playing', 'waiting', 'pause', 'ended', 'timeupdate', 'durationchange'];

export const createPlayer = (uri: string, { loop = false, lockScreenTitle, onState }: PlayerOptions = {}): Player => {
  const audio = Object.assign(new Audio(uri), { loop });
  const reportState = () => {
    const { paused, readyState, currentTime, duration } = audio;
    // While a sound is still loading, paused is already false, so there must also be data beyond
    // the current position.
    const isPlaying = !paused && readyState > HTMLMediaElement.HAVE_CURRENT_DATA;
    // The duration is NaN until the metadata has loaded, and infinite for an endless stream; both
    // are reported as 0.
    onState?.({ isPlaying, position: currentTime * 1000, length: Number.isFinite(duration) ? duration * 1000 : 0 });
  };
  for (const change of CHANGES) audio.addEventListener(change, reportState);

  let isWaiting = false;
  const stopWatching = onAppStateChange((state) => {
    if (lockScreenTitle) return;
    if (state === 'background' && !audio.paused) {
      isWaiting = true;
      audio.pause();
    } else if (state === 'active' && isWaiting) {
      isWaiting = false;
      audio.play().catch(reportError);
    }
  });

  return {
    play: async () => {
      if (lockScreenTitle) navigator.mediaSession.metadata = new MediaMetadata({ title: lockScreenTitle });
      // A failed element keeps its error until its source is loaded again.
      if (audio.error) audio.load();
      try {
        await audio.play();
      } catch (cause) {
        // Paused before the first sound came.
        if (cause instanceof DOMException && cause.name === 'AbortError') return;
        throw new ExpectedError('The sound does not play', { cause });
      }
    },
    pause: () => audio.pause(),
    seek: async (milliseconds) => {
      audio.currentTime = milliseconds / 1000;
    },
    close: () => {
      stopWatching();
      // Removed before the pause and the reload below, whose events would otherwise still call
      // onState.
      for (const change of CHANGES) audio.removeEventListener(change, reportState);
      audio.pause();
      // Ends the download, too.
      audio.removeAttribute('src');
      audio.load();
    },
  };
};
