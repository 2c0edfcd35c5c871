/*
 * Adds this feature's texts in three languages to the shared table; callers fill in `%{name}` with
 * the campaign's name.
 */
import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.view_more_information': { en: 'View more information', th: 'ดูข้อมูลเพิ่มเติม', id: 'Info selengkapnya' },
  'prompts.ask_for_highlight': {
    en: 'I’d like to ask about campaign %{name}, please help me',
    th: 'อยากสอบถามเกี่ยวกับแคมเปญ %{name} ช่วยหน่อยได้ไหม',
    id: 'Saya ingin bertanya tentang promo %{name}, mohon dibantu',
  },
});

/**
 * Merges the keys into the table's type, so they are known wherever that type is used.
 */
declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
