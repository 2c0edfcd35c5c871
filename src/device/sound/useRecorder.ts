import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { startRecording } from '@/platform/sound/recorder';
import type { RecordedAudio, Recording } from '@/platform/sound/types';

/** "full": as long as it may get; "interrupted": the app left the screen, or the microphone was taken away. */
export type RecordingEnd = 'stopped' | 'full' | 'interrupted';

type Options = {
  /** It ends by itself then. */
  maxSeconds?: number;
  /** Gets every recording but those that are called off. */
  onTake: (take: RecordedAudio, end: RecordingEnd) => unknown;
};

/** More often than a second, so that none is seen to last two. */
const TICK_MS = 200;

/** Records for one page: what still runs when the page closes is called off. */
export const useRecorder = ({ maxSeconds = Number.POSITIVE_INFINITY, onTake }: Options) => {
  const recording = useRef<Recording | undefined>(undefined);
  const isOpen = useRef(false);
  const [isRecording, setRecording] = useState(false);
  const [seconds, setSeconds] = useState(0);

  /** Whoever takes it ends it. */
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
    /** Whole ones; the last recording's until the next begins. */
    seconds,
    /** Needs the permission for the microphone. Rejects when it can't begin. */
    start: async () => {
      const started = await startRecording();
      if (!isOpen.current) return started.cancel();
      recording.current = started;
      setSeconds(0);
      setRecording(true);
    },
    stop: () => end('stopped'),
    /** Leaves no file, and `onTake` hears nothing. */
    cancel: async () => takeRunning()?.cancel(),
  };
};
