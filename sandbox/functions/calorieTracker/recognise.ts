import { createHash } from 'node:crypto';
import { dishes } from './dishes';

/** Words for the size of a portion, in the app's three languages. Digits are read separately. */
const PORTIONS: [words: RegExp, factor: number][] = [
  [/\b(half|small|setengah|kecil)\b|ครึ่ง|เล็ก/i, 0.5],
  [/\b(two|double|dua)\b|สอง/i, 2],
  [/\b(three|tiga)\b|สาม/i, 3],
  [/\b(large|big|extra|besar)\b|ใหญ่|พิเศษ/i, 1.5],
];

const UNSWEET = /\b(no sugar|sugar[- ]free|tanpa gula)\b|ไม่ใส่น้ำตาล|ไม่หวาน/i;

const portionIn = (description: string) => {
  const [count] = /\b[1-9]\b/.exec(description) ?? [];
  return count ? Number(count) : (PORTIONS.find(([words]) => words.test(description))?.[1] ?? 1);
};

const tenth = (value: number) => Math.round(value * 10) / 10;

/** The same photo is always the same dish. The description can change its amounts. */
export const recognise = (photo: Uint8Array, description: string) => {
  const mark = createHash('sha256').update(photo).digest().readUInt32BE();
  const dish = dishes[mark % dishes.length] ?? dishes[0];
  if (!dish) return {};
  const portion = portionIn(description);
  const [calories, carbs, protein, fats, sugar] = dish.plate.map((amount) => tenth(amount * portion));
  const isUnsweet = UNSWEET.test(description);
  return {
    englishName: dish.en,
    thaiName: dish.th,
    indonesianName: dish.id,
    calories: isUnsweet ? tenth((calories ?? 0) - 4 * (sugar ?? 0)) : calories,
    macros: {
      carbs: isUnsweet ? tenth((carbs ?? 0) - (sugar ?? 0)) : carbs,
      protein,
      fats,
      sugar: isUnsweet ? 0 : sugar,
    },
  };
};
