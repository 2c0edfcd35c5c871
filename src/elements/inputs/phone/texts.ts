import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'inputs.phone': { en: 'Phone number', th: 'เบอร์โทรศัพท์', id: 'Nomor telepon' },
  'inputs.phone_number': { en: 'Phone number', th: 'เบอร์โทรศัพท์', id: 'Nomor telepon' },
  'texts.choose_country': { en: 'Select country', th: 'เลือกประเทศ', id: 'Pilih negara' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
