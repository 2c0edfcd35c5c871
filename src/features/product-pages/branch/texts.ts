import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'prompts.ask_for_branch': {
    en: 'I’d like to ask about the branch %{branch_name} of %{brand_name}',
    th: 'อยากสอบถามเกี่ยวกับ %{brand_name} สาขา %{branch_name}',
    id: 'Saya ingin bertanya tentang cabang %{branch_name} dari %{brand_name}',
  },
  'texts.address': { en: 'Address', th: 'ที่อยู่', id: 'Alamat' },
  'texts.business_hours': { en: 'Business hours', th: 'เวลาทำการ', id: 'Jam buka' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
