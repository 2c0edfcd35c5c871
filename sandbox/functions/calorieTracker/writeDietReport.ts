import type { z } from 'zod';
import { type Language, languageOf } from '@/base/texts/languages';
import type { calorieTrackerApiEndpoints } from '@/mini-apps/calorie-tracker/api/endpoints';

type DietReportRequest = z.output<typeof calorieTrackerApiEndpoints.createHealthAnalysis.body>;
type Risk = 'low' | 'moderate' | 'high';

const risks: Record<Risk, Record<Language, string>> = {
  low: { en: 'low', th: 'ต่ำ', id: 'low' },
  moderate: { en: 'moderate', th: 'ปานกลาง', id: 'moderate' },
  high: { en: 'high', th: 'สูง', id: 'high' },
};

const writeNumber = (value: number) => String(Number(value.toPrecision(12)));

/** The risk grows with the distance from the calorie target, above or below it. */
const riskOf = ({ dailyTotals: { calories }, recommendedMacros }: DietReportRequest): Risk => {
  if (!recommendedMacros.calories || !calories) return 'moderate';
  const distance = Math.abs(calories / recommendedMacros.calories - 1);
  return distance < 0.2 ? 'low' : distance < 0.6 ? 'moderate' : 'high';
};

const written = (amounts: DietReportRequest['dailyTotals']) => ({
  calories: writeNumber(amounts.calories),
  carbs: writeNumber(amounts.carbs),
  protein: writeNumber(amounts.protein),
  fats: writeNumber(amounts.fats),
  sugar: writeNumber(amounts.sugar),
});

const words = ({ dailyTotals, recommendedMacros, recentMeals, chartData, userProfile }: DietReportRequest) => {
  const [eaten, wanted] = [written(dailyTotals), written(recommendedMacros)];
  const days = chartData.filter(({ value }) => value > 0).length;
  const [newest] = recentMeals;
  const water = Math.round(userProfile.weightKg * 33);
  return {
    en: {
      summary: `Today you have eaten ${eaten.calories} of ${wanted.calories} kcal. You logged meals on ${days} of the last 14 days.`,
      insights: [
        `Protein: ${eaten.protein} g of ${wanted.protein} g.`,
        `Sugar: ${eaten.sugar} g; up to ${wanted.sugar} g a day is fine for you.`,
        ...(newest ? [`Your latest meal was ${newest.nameEn}, ${newest.calories} kcal.`] : []),
      ],
      balance: 'Energy balance',
      points: [`Carbs: ${eaten.carbs} g of ${wanted.carbs} g.`, `Fats: ${eaten.fats} g of ${wanted.fats} g.`],
      advice: [
        ['Drink enough', `For your weight, about ${water} ml of water a day.`],
        ['Add vegetables', 'Fill half of the plate with them: they satisfy for few calories.'],
      ],
    },
    th: {
      summary: `วันนี้คุณกินไปแล้ว ${eaten.calories} จาก ${wanted.calories} kcal และบันทึกมื้ออาหาร ${days} วันใน 14 วันที่ผ่านมา`,
      insights: [
        `โปรตีน ${eaten.protein} g จาก ${wanted.protein} g`,
        `น้ำตาล ${eaten.sugar} g ควรไม่เกิน ${wanted.sugar} g ต่อวัน`,
        ...(newest ? [`มื้อล่าสุดคือ${newest.nameTh} ${newest.calories} kcal`] : []),
      ],
      balance: 'สมดุลพลังงาน',
      points: [`คาร์บ ${eaten.carbs} g จาก ${wanted.carbs} g`, `ไขมัน ${eaten.fats} g จาก ${wanted.fats} g`],
      advice: [
        ['ดื่มน้ำให้พอ', `น้ำหนักเท่าคุณควรดื่มน้ำราว ${water} ml ต่อวัน`],
        ['เพิ่มผัก', 'ให้ผักเป็นครึ่งหนึ่งของจาน อิ่มนานและแคลอรีน้อย'],
      ],
    },
    id: {
      summary: `Hari ini Anda makan ${eaten.calories} dari ${wanted.calories} kcal. Anda mencatat makanan pada ${days} dari 14 hari terakhir.`,
      insights: [
        `Protein: ${eaten.protein} g dari ${wanted.protein} g.`,
        `Gula: ${eaten.sugar} g; batas harian Anda ${wanted.sugar} g.`,
        ...(newest ? [`Makanan terakhir: ${newest.nameId || newest.nameEn}, ${newest.calories} kcal.`] : []),
      ],
      balance: 'Keseimbangan energi',
      points: [
        `Karbohidrat: ${eaten.carbs} g dari ${wanted.carbs} g.`,
        `Lemak: ${eaten.fats} g dari ${wanted.fats} g.`,
      ],
      advice: [
        ['Cukup minum', `Untuk berat badan Anda, sekitar ${water} ml air sehari.`],
        ['Tambah sayur', 'Isi setengah piring dengan sayur: kenyang dengan sedikit kalori.'],
      ],
    },
  };
};

export const writeDietReport = (request: DietReportRequest) => {
  const language = languageOf(request.language);
  const { summary, insights, balance, points, advice } = words(request)[language];
  return {
    riskLevel: risks[riskOf(request)][language],
    summary,
    keyInsights: insights,
    analysis: [{ title: balance, points }],
    recommendations: advice.map(([title, description]) => ({ title, description })),
  };
};
