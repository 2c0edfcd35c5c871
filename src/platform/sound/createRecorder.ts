/*
 * Puts the rules of a recording around a microphone that phone or browser supplies. All recordings
 * of one created function share isTaken, which is set before the microphone opens and cleared when
 * opening fails or finish settles. The caller's stop, cancel and an interruption all end the
 * recording through the same stop.
 */
import { onAppStateChange } from '../appState/appState';
import { reportError } from '../errorReports/reportError';
import { deleteFile } from '../files/files';
import type { Microphone, RecordedAudio, Recording } from './types';

/** Creates the function that starts a recording. Only one can run at a time, and it ends when the app is left. */
export const createRecorder = (openMicrophone: () => Promise<Microphone>) => {
  let isTaken = false;

  const open = async () => {
    if (isTaken) throw new Error('Another recording is running');
    // Set before anything is awaited, so that two quick calls can't both open the microphone.
    isTaken = true;
    try {
      return await openMicrophone();
    } catch (error) {
      isTaken = false;
      throw error;
    }
  };

  return async (): Promise<Recording> => {
    const microphone = await open();
    const begin = performance.now();
    let ending: Promise<RecordedAudio> | undefined;
    let isInterrupted = false;

    const stop = () => {
      stopWatching();
      // Later calls get the same promise, so finish runs once, and the file of an interrupted
      // recording still reaches the caller.
      ending ??= microphone.finish().finally(() => {
        isTaken = false;
      });
      return ending;
    };
    const interrupt = () => {
      // A normal stop makes ended resolve too, which must not count as an interruption.
      if (ending) return;
      isInterrupted = true;
      stop().catch(reportError);
    };
    const stopWatching = onAppStateChange((state) => {
      if (state === 'background') interrupt();
    });
    microphone.ended.then(interrupt);

    return {
      getLength: () => performance.now() - begin,
      isInterrupted: () => isInterrupted,
      stop,
      cancel: async () => {
        const take = await stop().catch(reportError);
        if (take) await deleteFile(take.uri);
      },
    };
  };
};
