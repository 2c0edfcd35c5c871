import { MAX_RECORDING_DURATION, MIN_RECORDING_DURATION } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { mayRecord } from '@/device/sound/mayRecord';
import { useRecorder } from '@/device/sound/useRecorder';
import { haptics } from '@/elements/haptics';
import { useVisit } from '@/elements/visit/Place';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { deleteFile, readBase64 } from '@/platform/files/files';
import type { Take } from '@/platform/sound/types';

/** The whole file in Base64, and its length in whole seconds. */
export type CryRecording = { audioData: string; duration: number };

/**
 * Records a cry and says by itself what is wrong. `onStop` gets the recording, or nothing when there is none to go on
 * with; no file stays behind.
 */
export const useAudioRecorder = (onStop: (recording: CryRecording | undefined) => unknown) => {
  const { i18n } = useI18n();
  const visit = useVisit();
  const say = (title: string, message: string) =>
    visit.goOn(() => showAlert(title, message, [{ text: i18n.t('buttons.ok') }]));

  const sayFailed = () =>
    say(
      i18n.t('baby_cry_analyzer.errors.recording_failed'),
      i18n.t('baby_cry_analyzer.errors.recording_failed_description'),
    );

  const read = async ({ uri }: Take, duration: number): Promise<CryRecording | undefined> => {
    try {
      if (duration < MIN_RECORDING_DURATION) {
        const text = i18n.t('baby_cry_analyzer.recording_too_short');
        say(text, text);
        return undefined;
      }
      if (duration >= MAX_RECORDING_DURATION) {
        const longest = { maxDuration: MAX_RECORDING_DURATION };
        say(i18n.t('baby_cry_analyzer.recording_complete'), i18n.t('baby_cry_analyzer.recording_too_long', longest));
      }
      return { audioData: await readBase64(uri), duration };
    } finally {
      await deleteFile(uri).catch(reportError);
    }
  };

  const recorder: ReturnType<typeof useRecorder> = useRecorder({
    onTake: async (take, end) => {
      // Nobody chose to send what was heard until the app was put away.
      if (end === 'interrupted') return deleteFile(take.uri);
      haptics.softTap();
      await onStop(await read(take, Math.min(recorder.seconds, MAX_RECORDING_DURATION)));
    },
  });

  return {
    isRecording: recorder.isRecording,
    recordingDuration: recorder.seconds,
    startRecording: async () => {
      if (!(await mayRecord())) {
        say(
          i18n.t('baby_cry_analyzer.errors.permission_denied'),
          i18n.t('baby_cry_analyzer.errors.permission_denied_description'),
        );
        return;
      }
      try {
        await recorder.start();
        haptics.confirm();
      } catch (error) {
        reportError(error);
        sayFailed();
      }
    },
    /** Leaves nothing behind, and `onStop` hears nothing. */
    cancelRecording: recorder.cancel,
    /** Ends when `onStop` has. */
    stopRecording: async () => {
      try {
        await recorder.stop();
      } catch (error) {
        reportError(error);
        sayFailed();
        await onStop(undefined);
      }
    },
  };
};
