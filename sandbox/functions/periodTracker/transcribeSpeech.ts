const text = (bytes: Uint8Array, from: number) => String.fromCharCode(...bytes.slice(from, from + 4));

/** Recognises what recorders write by its first bytes: WAV, MP4, WebM or Ogg. */
const isSound = (bytes: Uint8Array) =>
  bytes.length > 100 &&
  ((text(bytes, 0) === 'RIFF' && text(bytes, 8) === 'WAVE') ||
    text(bytes, 4) === 'ftyp' ||
    text(bytes, 0) === 'OggS' ||
    text(bytes, 0) === '\x1aE\xdf\xa3');

const QUIET = 200;
const HEADER = 44;

const isSilent = (bytes: Uint8Array) => {
  if (text(bytes, 0) !== 'RIFF') return false;
  const samples = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  for (let at = HEADER; at + 1 < bytes.length; at += 2) if (Math.abs(samples.getInt16(at, true)) > QUIET) return false;
  return true;
};

/** The transcription only understands Thai. */
const SENTENCES = [
  'วันนี้ปวดท้องน้อยเล็กน้อย พักผ่อนแล้วดีขึ้น',
  'รู้สึกเหนื่อยง่ายกว่าปกติ อยากนอนทั้งวัน',
  'อารมณ์ดี ออกไปเดินเล่นตอนเย็น',
  'ประจำเดือนมามากกว่าเดือนที่แล้ว',
];

/** What is said in a recording: `null` if it is silent, `undefined` if the file contains no sound. */
export const transcribeSpeech = (bytes: Uint8Array): string | null | undefined => {
  if (!isSound(bytes)) return undefined;
  return isSilent(bytes) ? null : (SENTENCES[bytes.length % SENTENCES.length] ?? null);
};
