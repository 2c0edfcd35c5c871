import { COUNTRY } from '@/base/country';

/** Drawn by tools/share-codes.mts. */
const th = () => ({
  general: require('@/assets/images/share/th/qr_code_general.png'),
  product: require('@/assets/images/share/th/qr_code_product.png'),
  products: require('@/assets/images/share/th/qr_code_products.png'),
  orders: require('@/assets/images/share/th/qr_code_orders.png'),
  ai_assistant: require('@/assets/images/share/th/qr_code_ai_assistant.png'),
  report_analyzer: require('@/assets/images/share/th/qr_code_report_analyzer.png'),
  pharmacy_chat: require('@/assets/images/share/th/qr_code_pharmacy_chat.png'),
  calorie_tracker: require('@/assets/images/share/th/qr_code_calorie_tracker.png'),
  air_quality_tracker: require('@/assets/images/share/th/qr_code_air_quality_tracker.png'),
  spiritual_wellness: require('@/assets/images/share/th/qr_code_spiritual_wellness.png'),
  baby_cry_analyzer: require('@/assets/images/share/th/qr_code_baby_cry_analyzer.png'),
  water_reminder: require('@/assets/images/share/th/qr_code_water_reminder.png'),
  period_tracker: require('@/assets/images/share/th/qr_code_period_tracker.png'),
  face_skin_scanner: require('@/assets/images/share/th/qr_code_face_skin_scanner.png'),
});

const id = (): Partial<ReturnType<typeof th>> & { general: number } => ({
  general: require('@/assets/images/share/id/qr_code_general.png'),
  product: require('@/assets/images/share/id/qr_code_product.png'),
  products: require('@/assets/images/share/id/qr_code_products.png'),
  orders: require('@/assets/images/share/id/qr_code_orders.png'),
  ai_assistant: require('@/assets/images/share/id/qr_code_ai_assistant.png'),
  report_analyzer: require('@/assets/images/share/id/qr_code_report_analyzer.png'),
  calorie_tracker: require('@/assets/images/share/id/qr_code_calorie_tracker.png'),
  air_quality_tracker: require('@/assets/images/share/id/qr_code_air_quality_tracker.png'),
  spiritual_wellness: require('@/assets/images/share/id/qr_code_spiritual_wellness.png'),
  baby_cry_analyzer: require('@/assets/images/share/id/qr_code_baby_cry_analyzer.png'),
  water_reminder: require('@/assets/images/share/id/qr_code_water_reminder.png'),
  period_tracker: require('@/assets/images/share/id/qr_code_period_tracker.png'),
  face_skin_scanner: require('@/assets/images/share/id/qr_code_face_skin_scanner.png'),
});

/** The kind of screen that a shared card shows: its QR picture says where the person came from. */
export type ScreenshotShareCode = keyof ReturnType<typeof th>;

export const shareCodePicture = (code: ScreenshotShareCode) => {
  const pictures = { th, id }[COUNTRY]();
  return pictures[code] ?? pictures.general;
};
