/**
 * Builds a WAV file in one buffer: a header of 44 bytes, then the samples as 16-bit integers. The
 * numbers are little-endian, as the format demands, hence the true in each call.
 */
const HEADER = 44;
const BYTES = 2;

/** Encodes one channel of samples (-1 to 1) as a 16-bit WAV file. */
export const encodeWav = (samples: Float32Array, sampleRate: number) => {
  const size = samples.length * BYTES;
  const file = new DataView(new ArrayBuffer(HEADER + size));
  const write = (at: number, text: string) => {
    for (let index = 0; index < text.length; index += 1) file.setUint8(at + index, text.charCodeAt(index));
  };
  write(0, 'RIFF');
  // Counts the bytes after this field: 16000 samples take 32000 bytes, which gives 32036.
  file.setUint32(4, HEADER - 8 + size, true);
  write(8, 'WAVEfmt ');
  file.setUint32(16, 16, true);
  file.setUint16(20, 1, true);
  file.setUint16(22, 1, true);
  file.setUint32(24, sampleRate, true);
  file.setUint32(28, sampleRate * BYTES, true);
  file.setUint16(32, BYTES, true);
  file.setUint16(34, BYTES * 8, true);
  write(36, 'data');
  file.setUint32(40, size, true);
  samples.forEach((sample, index) => {
    // Clamped because setInt16 wraps around: 1.5 would turn into a negative number, but is stored
    // as 32767.
    file.setInt16(HEADER + index * BYTES, Math.max(-1, Math.min(1, sample)) * 0x7fff, true);
  });
  return new Blob([file.buffer], { type: 'audio/wav' });
};
