/*
 * Registers the texts of the results sheet in English, Thai and Indonesian, and adds their types
 * to the shared text table. The components read them through `useI18n`, either by a fixed key with
 * `t` or by a key put together at run time with `i18n.find`. The registration happens when this
 * module is loaded, so it has to be imported before the sheet can show these texts. The type
 * declaration at the end has no effect at run time and only informs the compiler.
 */
import { addSection, type TextsOf } from '@/base/texts/table';

/**
 * Some keys are never written out where they are used, so a search for them finds nothing. Each
 * type in `CRY_TYPES` needs three texts: its name, `_description` for the main reason and
 * `_runner_up` for the second one. The pain levels need `level_0` to `level_10`, one for each
 * rounded score, so 6.5 reads `level_7`. The pattern is also chosen at run time, between
 * `rhythmic` and `irregular`. `%{percent}` has to stay in every language, as the number is filled
 * in there. It serves both the confidence and the runner-up's score.
 */
const texts = addSection('baby_cry_analyzer', {
  results_title: { en: 'Why your baby may be crying', th: 'ลูกน่าจะร้องเพราะ', id: 'Kemungkinan penyebab bayi menangis' },
  confidence_percent: { en: '%{percent}% Confidence', th: 'มั่นใจ %{percent}%', id: 'Keyakinan %{percent}%' },
  also_check_for: { en: 'Also check for', th: 'อาจเป็นเพราะ', id: 'Periksa juga' },

  'cry_types.hungry': { en: 'Hungry', th: 'หิว', id: 'Lapar' },
  'cry_types.hungry_description': {
    en: 'Short, rhythmic cries that grow louder. Your baby may root for the breast or suck on a fist.',
    th: 'ร้องสั้น ๆ เป็นจังหวะและดังขึ้นเรื่อย ๆ ลูกอาจหันหาเต้านมหรือดูดกำปั้น',
    id: 'Tangisan pendek dan berirama yang makin keras. Bayi mungkin mencari puting atau mengisap kepalan tangan.',
  },
  'cry_types.hungry_runner_up': {
    en: 'Offer a feed if the last one was over two hours ago.',
    th: 'ลองให้นม ถ้ามื้อก่อนผ่านไปเกินสองชั่วโมง',
    id: 'Coba beri susu bila terakhir menyusu lebih dari dua jam lalu.',
  },
  'cry_types.tired': { en: 'Tired', th: 'ง่วงนอน', id: 'Mengantuk' },
  'cry_types.tired_description': {
    en: 'Soft, whining cries that come and go. Your baby may yawn, rub the eyes or turn away from light.',
    th: 'ร้องงอแงเบา ๆ เป็นพัก ๆ ลูกอาจหาว ขยี้ตา หรือหันหนีแสง',
    id: 'Rengekan pelan yang datang dan pergi. Bayi mungkin menguap, mengucek mata, atau menghindari cahaya.',
  },
  'cry_types.tired_runner_up': {
    en: 'Dim the light and see whether the eyes close.',
    th: 'หรี่ไฟลง แล้วดูว่าลูกเริ่มหลับตาไหม',
    id: 'Redupkan lampu dan lihat apakah matanya terpejam.',
  },
  'cry_types.belly_pain': { en: 'Belly pain', th: 'ปวดท้อง', id: 'Sakit perut' },
  'cry_types.belly_pain_description': {
    en: 'Sudden, high and piercing cries. Your baby may pull up the legs and have a firm belly.',
    th: 'ร้องเสียงแหลมขึ้นมาทันที ลูกอาจงอขาขึ้นและท้องตึง',
    id: 'Tangisan tiba-tiba yang tinggi dan melengking. Bayi mungkin menarik kakinya dan perutnya terasa keras.',
  },
  'cry_types.belly_pain_runner_up': {
    en: 'Feel whether the belly is firm, and rub it gently.',
    th: 'คลำดูว่าท้องตึงไหม แล้วลูบเบา ๆ',
    id: 'Raba apakah perutnya keras, lalu usap dengan lembut.',
  },
  'cry_types.burping': { en: 'Needs to burp', th: 'อยากเรอ', id: 'Ingin bersendawa' },
  'cry_types.burping_description': {
    en: 'Short, choked cries soon after a feed. Your baby may squirm or arch the back.',
    th: 'ร้องสั้น ๆ ขาด ๆ หลังกินนมไม่นาน ลูกอาจบิดตัวหรือแอ่นหลัง',
    id: 'Tangisan pendek dan tersendat tak lama setelah menyusu. Bayi mungkin menggeliat atau melengkungkan punggung.',
  },
  'cry_types.burping_runner_up': {
    en: 'Hold your baby upright and pat the back.',
    th: 'อุ้มลูกให้ตัวตั้งตรงแล้วลูบหลัง',
    id: 'Gendong bayi tegak dan tepuk punggungnya.',
  },
  'cry_types.discomfort': { en: 'Discomfort', th: 'ไม่สบายตัว', id: 'Tidak nyaman' },
  'cry_types.discomfort_description': {
    en: 'Restless, uneven cries. A wet diaper, tight clothes, heat or cold may be behind them.',
    th: 'ร้องกระสับกระส่ายไม่เป็นจังหวะ อาจเป็นเพราะผ้าอ้อมเปียก เสื้อผ้ารัด ร้อนหรือหนาวเกินไป',
    id: 'Tangisan gelisah yang tidak teratur. Penyebabnya bisa popok basah, baju sempit, kepanasan, atau kedinginan.',
  },
  'cry_types.discomfort_runner_up': {
    en: 'Check the diaper, the clothes and the temperature.',
    th: 'ดูผ้าอ้อม เสื้อผ้า และอุณหภูมิห้อง',
    id: 'Periksa popok, pakaian, dan suhu ruangan.',
  },

  pain_level: { en: 'Distress level', th: 'ระดับความไม่สบายตัว', id: 'Tingkat kegelisahan' },
  'pain_levels.level_0': { en: 'No distress', th: 'ไม่มี', id: 'Tidak gelisah' },
  'pain_levels.level_1': { en: 'Minimal', th: 'น้อยมาก', id: 'Sangat ringan' },
  'pain_levels.level_2': { en: 'Mild', th: 'น้อย', id: 'Ringan' },
  'pain_levels.level_3': { en: 'Mild-Moderate', th: 'น้อยถึงปานกลาง', id: 'Ringan-Sedang' },
  'pain_levels.level_4': { en: 'Moderate', th: 'ปานกลาง', id: 'Sedang' },
  'pain_levels.level_5': { en: 'Moderate-Severe', th: 'ปานกลางถึงมาก', id: 'Sedang-Berat' },
  'pain_levels.level_6': { en: 'Severe', th: 'มาก', id: 'Berat' },
  'pain_levels.level_7': { en: 'Very Severe', th: 'มากเป็นพิเศษ', id: 'Sangat berat' },
  'pain_levels.level_8': { en: 'Intense', th: 'รุนแรง', id: 'Hebat' },
  'pain_levels.level_9': { en: 'Extreme', th: 'รุนแรงมาก', id: 'Ekstrem' },
  'pain_levels.level_10': { en: 'Emergency', th: 'ฉุกเฉิน', id: 'Darurat' },
  high_distress_warning: {
    en: 'High distress level detected. Consider checking for immediate causes of discomfort or consulting your pediatrician.',
    th: 'ลูกดูทรมานมาก ควรหาสาเหตุทันที หรือปรึกษากุมารแพทย์',
    id: 'Bayi tampak sangat gelisah. Segera cari penyebab ketidaknyamanannya atau konsultasikan dengan dokter anak.',
  },

  analysis: { en: 'Analysis', th: 'ผลวิเคราะห์', id: 'Analisis' },
  all_possibilities: { en: 'All possibilities', th: 'ความเป็นไปได้ทั้งหมด', id: 'Semua kemungkinan' },
  recommendations: { en: 'What you can do', th: 'สิ่งที่ช่วยได้', id: 'Yang dapat Anda lakukan' },
  audio_characteristics: { en: 'How it sounds', th: 'ลักษณะเสียง', id: 'Ciri suara' },
  'audio_features.pitch': { en: 'Pitch', th: 'ระดับเสียง', id: 'Nada' },
  'audio_features.pattern': { en: 'Pattern', th: 'จังหวะ', id: 'Pola' },
  'audio_features.rhythmic': { en: 'Rhythmic', th: 'สม่ำเสมอ', id: 'Berirama' },
  'audio_features.irregular': { en: 'Irregular', th: 'ไม่สม่ำเสมอ', id: 'Tidak teratur' },
  'audio_features.burst_count': { en: 'Bursts of crying', th: 'จำนวนช่วงที่ร้อง', id: 'Jumlah tangisan' },

  disclaimer_title: { en: 'Please note', th: 'โปรดทราบ', id: 'Perlu diketahui' },
  'disclaimer.point_1': {
    en: 'This is an estimate by AI, not a medical diagnosis.',
    th: 'นี่คือการประเมินโดย AI ไม่ใช่การวินิจฉัยทางการแพทย์',
    id: 'Ini perkiraan AI, bukan diagnosis medis.',
  },
  'disclaimer.point_2': {
    en: 'It works best for babies up to 6 months old.',
    th: 'เหมาะที่สุดกับทารกอายุไม่เกิน 6 เดือน',
    id: 'Paling cocok untuk bayi hingga usia 6 bulan.',
  },
  'disclaimer.point_3': {
    en: 'See a doctor if the crying does not stop, or if your baby has a fever or will not drink.',
    th: 'พาลูกไปพบแพทย์หากร้องไม่หยุด มีไข้ หรือไม่ยอมกินนม',
    id: 'Bawa bayi ke dokter bila tangisnya tidak berhenti, demam, atau tidak mau menyusu.',
  },
  footer_text: {
    en: 'Still unsure? Ask our AI pediatric assistant.',
    th: 'ยังไม่แน่ใจใช่ไหม ถามผู้ช่วย AI ด้านเด็กของเราได้เลย',
    id: 'Masih ragu? Tanya asisten AI kami untuk kesehatan anak.',
  },
  chat_with_ruvo: { en: 'Chat with Ruvo', th: 'คุยกับ Ruvo', id: 'Chat dengan Ruvo' },
});

/**
 * Because this file has an import at its top level, TypeScript takes this as an addition to the
 * existing module and not as the declaration of a new one. The path must lead to the same module
 * as the import above, or the table there gains nothing. The block disappears when the code is
 * compiled, so it can't replace the call to `addSection`.
 */
declare module '@/base/texts/table' {
  // This has to be an interface, since interfaces of the same name merge and type aliases don't.
  // That lets a section add its texts without the table's own module knowing about it. The body is
  // empty because everything comes from `typeof texts`, so the types follow the object above and
  // no second list of keys needs to be maintained. This is also why the result of `addSection` is
  // kept in a constant.
  interface TextTable extends TextsOf<typeof texts> {}
}
