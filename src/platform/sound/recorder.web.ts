import { ExpectedError } from '../errorReports/reportError';
import { createBlobUri } from '../files/blobUris';
import { createRecorder } from './createRecorder';
import { encodeWav } from './encodeWav';

/** Enough for speech and crying; three minutes are 6 MB. */
const SAMPLE_RATE = 16_000;

/** Calls need such filters, but here a noise in the background may be what matters, such as a crying baby. */
const AS_IT_SOUNDS = { channelCount: 1, echoCancellation: false, noiseSuppression: false };

const openStream = async () => {
  try {
    return await navigator.mediaDevices.getUserMedia({ audio: AS_IT_SOUNDS });
  } catch (cause) {
    throw new ExpectedError('There is no microphone, or it may not be used', { cause });
  }
};

/** The browser's own recordings don't contain their length, and not every service can read them. */
const toWav = async (recorded: Blob) => {
  try {
    const sound = await new OfflineAudioContext(1, 1, SAMPLE_RATE).decodeAudioData(await recorded.arrayBuffer());
    return { file: encodeWav(sound.getChannelData(0), SAMPLE_RATE), milliseconds: Math.round(sound.duration * 1000) };
  } catch (cause) {
    throw new ExpectedError('Nothing was recorded', { cause });
  }
};

export const startRecording = createRecorder(async () => {
  const stream = await openStream();
  const recorder = new MediaRecorder(stream);
  const parts: Blob[] = [];
  recorder.addEventListener('dataavailable', ({ data }) => parts.push(data));
  const begun = new Promise((done) => recorder.addEventListener('start', done));
  const ended = new Promise((done) => recorder.addEventListener('stop', done));
  recorder.start();
  await begun;

  return {
    ended,
    finish: async () => {
      if (recorder.state !== 'inactive') recorder.stop();
      await ended;
      for (const track of stream.getTracks()) track.stop();
      const { file, milliseconds } = await toWav(new Blob(parts));
      const uri = createBlobUri(file);
      return { uri, name: `recording-${Date.now()}.wav`, mimeType: 'audio/wav', milliseconds };
    },
  };
});
