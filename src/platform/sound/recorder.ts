import { AudioModule, type AudioRecorder, RecordingPresets, type RecordingStatus } from 'expo-audio';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { ExpectedError, reportError } from '../errorReports/reportError';
import { createRecorder } from './createRecorder';

const OPTIONS = { ...RecordingPresets.HIGH_QUALITY, numberOfChannels: 1, bitRate: 64_000 };

/** The package never frees a recorder, so all recordings use the same one. */
let recorder: AudioRecorder | undefined;

/** Needs the permission for the microphone. */
export const startRecording = createRecorder(async () => {
  recorder ??= new AudioModule.AudioRecorder(OPTIONS);
  const own = recorder;
  await own.prepareToRecordAsync(OPTIONS);
  const ended = new Promise<RecordingStatus>((done) => {
    const subscription = own.addListener('recordingStatusUpdate', (status) => {
      if (!status.isFinished) return;
      subscription.remove();
      done(status);
    });
  });
  try {
    own.record();
  } catch (error) {
    await own.stop();
    throw error;
  }
  // Nobody touches the phone while recording: the screen would turn off, and the recording would end.
  activateKeepAwakeAsync().catch(reportError);

  return {
    ended,
    finish: async () => {
      deactivateKeepAwake().catch(reportError);
      const milliseconds = Math.round(own.currentTime * 1000);
      await own.stop();
      // Only this event tells whether there is a file: an empty recording has none.
      const { url, error } = await ended;
      if (!url) throw new ExpectedError(error ?? 'Nothing was recorded');
      return { uri: url, name: `recording-${Date.now()}.m4a`, mimeType: 'audio/mp4', milliseconds };
    },
  };
});
