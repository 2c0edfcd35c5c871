/*
 * Registers the texts for sorting and summing up reviews, in three languages.
 */
import { addTexts, type TextsOf } from '@/base/texts/table';

/**
 * `TotalScoreCard` puts a 5 after `texts.out_of`, so each translation has to read well before a
 * number.
 */
const texts = addTexts({
  'buttons.most_useful': { en: 'Most useful', th: 'มีประโยชน์ที่สุด', id: 'Paling membantu' },
  'buttons.newest': { en: 'Newest', th: 'ล่าสุด', id: 'Terbaru' },
  'texts.out_of': { en: 'out of', th: 'เต็ม', id: 'dari' },
  'texts.rating_and_reviews': { en: 'Rating & reviews', th: 'คะแนนและรีวิว', id: 'Rating & ulasan' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
