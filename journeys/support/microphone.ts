export const TONE_HZ = 440;

/** Fakes a microphone that hears one tone, and records its streams in `window.streams`. Runs in the page. */
export const fakeMicrophone = (tone: number) => {
  const streams: MediaStream[] = [];
  Object.assign(window, { streams });
  navigator.mediaDevices.getUserMedia = async () => {
    const context = new AudioContext();
    const source = new OscillatorNode(context, { frequency: tone });
    const heard = context.createMediaStreamDestination();
    source.connect(heard);
    source.start();
    streams.push(heard.stream);
    return heard.stream;
  };
};

/** A recording's duration in seconds, and the frequency of its tone. Runs in the page. */
export const measureRecording = async (address: string) => {
  const bytes = await (await fetch(address)).arrayBuffer();
  const sound = await new OfflineAudioContext(1, 1, 16_000).decodeAudioData(bytes);
  const samples = sound.getChannelData(0);
  const rises = samples.filter((sample, index) => sample > 0 && (samples[index - 1] ?? 0) <= 0).length;
  return { seconds: sound.duration, tone: rises / sound.duration };
};
