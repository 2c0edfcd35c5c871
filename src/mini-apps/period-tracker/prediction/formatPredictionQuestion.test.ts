import '@/app/texts';
import { createLookup } from '@/base/texts/lookup';
import { formatPredictionQuestion } from './formatPredictionQuestion';

const today = new Date(2026, 2, 9, 12);

test.each([
  ['en', 'period', '2026-03-09', 'Did you have a period today like we predicted?'],
  ['en', 'ovulation', '2026-03-08', 'Did you ovulate yesterday like we predicted?'],
  ['en', 'pms', '2025-05-06', 'Did you experience PMS on Tuesday, May 6, 2025 like we predicted?'],
  ['en', 'period', '2026-03-10', 'Did you have a period tomorrow like we predicted?'],
  ['en', 'mood', '2026-03-09', 'Did this prediction for today match your experience?'],
  ['en', 'mood', '2025-05-06', 'Did this prediction for Tuesday, May 6, 2025 match your experience?'],
  ['th', 'period', '2025-05-06', 'อังคารที่ 6 พฤษภาคม 2025 คุณมีประจำเดือนตามที่เราคาดการณ์ไหม'],
  ['id', 'fertile', '2026-03-09', 'Apakah Anda dalam masa subur hari ini sesuai prediksi kami?'],
  ['id', 'period', '2025-05-06', 'Apakah Anda haid pada Selasa, Mei 6, 2025 sesuai prediksi kami?'],
] as const)('asks in "%s" about %s on %s', (lang, type, date, question) => {
  expect(formatPredictionQuestion({ type, date }, today, createLookup(lang), lang)).toBe(question);
});
