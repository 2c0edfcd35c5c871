/*
 * Adds the shelves' texts to the shared table in three languages when this module is loaded. The
 * keys for health, beauty and dental are put together from the `kind` in `HighlightsCarousel`, so
 * a search for the whole key doesn't find that use.
 */
import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.flash_deals': { en: 'Flash Deals', th: 'แฟลชดีล', id: 'Flash Deals' },
  'texts.health': { en: 'Health & Wellness', th: 'สุขภาพดีทุกวัน', id: 'Sehat & Bugar' },
  'texts.beauty': { en: 'Look Good, Your Way', th: 'สวยในแบบคุณ', id: 'Cantik dengan Cara Anda' },
  'texts.dental': { en: 'Dental Care', th: 'ดูแลฟัน', id: 'Perawatan Gigi' },
  'texts.brand_spotlight': { en: 'Brand Spotlight', th: 'แบรนด์แนะนำ', id: 'Brand Pilihan' },
  'texts.qx_care_surgeries': { en: 'VUduza Surgeries', th: 'ผ่าตัดกับ VUduza', id: 'Operasi dengan VUduza' },
  'buttons.learn_more': { en: 'Learn more', th: 'ดูเพิ่มเติม', id: 'Selengkapnya' },
  'buttons.talk_to_admin': { en: 'Talk to Agent', th: 'คุยกับเจ้าหน้าที่', id: 'Bicara dengan Admin' },
});

/**
 * Merges the keys into the table's type, so a text added above is known there without a second
 * list.
 */
declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
