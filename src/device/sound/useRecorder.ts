import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { startRecording } from '@/platform/sound/recorder';
import type { RecordedAudio, Recording } from '@/platform/sound/types';

/** "full": `maxSeconds` was reached; "interrupted": the app left the screen, or lost the microphone. */
export type RecordingEnd = 'stopped' | 'full' | 'interrupted';

type Options = {
  /** After this time the recording ends by itself. */
  maxSeconds?: number;
  /** Called with each recording, unless it was cancelled. */
  onTake: (take: RecordedAudio, end: RecordingEnd) => unknown;
};

/** Much shorter than a second, so that the display never skips one. */
const TICK_MS = 200;

/** Records sound on a page. If the page closes during a recording, that is cancelled. */
export const useRecorder = ({ maxSeconds = Number.POSITIVE_INFINITY, onTake }: Options) => {
  const recording = useRef<Recording | undefined>(undefined);
  const isOpen = useRef(false);
  const [isRecording, setRecording] = useState(false);
  const [seconds, setSeconds] = useState(0);

  /** Returns the running recording, and leaves it to the caller to end it. */
  const takeRunning = () => {
    const running = recording.current;
    recording.current = undefined;
    setRecording(false);
    return running;
  };

  const end = async (why: RecordingEnd) => {
    const take = await takeRunning()?.stop();
    if (take) await onTake(take, why);
  };

  const follow = useEffectEvent(() => {
    const { current } = recording;
    if (!current) return;
    const length = Math.min(Math.floor(current.getLength() / 1000), maxSeconds);
    setSeconds(length);
    if (current.isInterrupted()) end('interrupted').catch(reportError);
    else if (length === maxSeconds) end('full').catch(reportError);
  });

  useEffect(() => {
    if (!isRecording) return;
    const timer = setInterval(follow, TICK_MS);
    return () => clearInterval(timer);
  }, [isRecording]);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      recording.current?.cancel();
    };
  }, []);

  return {
    isRecording,
    /** Full seconds of the current recording. After its end they stay until the next one begins. */
    seconds,
    /** Needs the permission for the microphone. Rejects if the recording can't begin. */
    start: async () => {
      const started = await startRecording();
      if (!isOpen.current) return started.cancel();
      recording.current = started;
      setSeconds(0);
      setRecording(true);
    },
    stop: () => end('stopped'),
    /** Ends the recording without a file and without calling `onTake`. */
    cancel: async () => takeRunning()?.cancel(),
  };
};
