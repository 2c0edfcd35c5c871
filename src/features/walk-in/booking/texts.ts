/*
 * Adds the booking form's texts in three languages and their keys to the shared table's type.
 */
import { addTexts, type TextsOf } from '@/base/texts/table';

/**
 * %{name} is the clinic's name, passed by the form: "Let Smile Clinic contact you?" for a clinic
 * called Smile Clinic.
 */
const texts = addTexts({
  'inputs.details': { en: 'Details', th: 'รายละเอียด', id: 'Detail' },
  'texts.describe_your_symptoms': {
    en: 'Describe your symptoms and needs for this upcoming visit',
    th: 'บอกอาการหรือสิ่งที่ต้องการสำหรับการนัดครั้งนี้',
    id: 'Ceritakan gejala dan kebutuhan Anda untuk kunjungan ini',
  },
  'texts.let_clinic_contact_you': {
    en: 'Let %{name} contact you?',
    th: 'ให้ %{name} ติดต่อกลับหาคุณไหม',
    id: 'Izinkan %{name} menghubungi Anda?',
  },
  'texts.make_appointment_at': { en: 'Make an appointment now', th: 'นัดหมายเลย', id: 'Buat janji sekarang' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
