import { openRoute } from './routes/navigation';
import type { pageLinks } from './routes/pageLinks';
import type { RouteName } from './routes/RootRoutes';
import { addTexts, type TextKey, type TextsOf } from './texts/table';

const names = addTexts({
  'texts.calorie_tracker': { en: 'Calorie Tracker', th: 'นับแคลอรี', id: 'Penghitung Kalori' },
  'texts.drink_water_reminder': { en: 'Water Reminder', th: 'เตือนดื่มน้ำ', id: 'Pengingat Minum' },
  'texts.spiritual_wellness': { en: 'Spiritual Wellness', th: 'ดูดวงเสริมใจ', id: 'Ketenangan Batin' },
  'texts.air_quality_tracker': { en: 'PM 2.5 Tracker', th: 'เช็กฝุ่น PM\u00a02.5', id: 'Pantau PM\u00a02.5' },
  'texts.air_quality': { en: 'Air Quality', th: 'คุณภาพอากาศ', id: 'Kualitas Udara' },
  'texts.baby_cry_analyzer': { en: 'Baby Cry Analyzer', th: 'ทำไมลูกร้อง', id: 'Tangisan Bayi' },
  'texts.period_tracker': { en: 'Period Tracker', th: 'บันทึกรอบเดือน', id: 'Kalender Haid' },
  'texts.health_report_insights': {
    en: 'Health Report\nInsights',
    th: 'อ่านผล\nตรวจสุขภาพ',
    id: 'Baca\nHasil Tes',
  },
  'texts.report_analyzer': { en: 'Report Analyzer', th: 'อ่านผลตรวจ', id: 'Baca Hasil Tes' },
  'texts.face_skin_scanner': { en: 'Face Skin Scanner', th: 'สแกนผิวหน้า', id: 'Pemindai Kulit Wajah' },
});

declare module './texts/table' {
  interface TextTable extends TextsOf<typeof names> {}
}

type ToolFacts = {
  name: TextKey;
  /** Shown where there is less space. */
  shortName?: TextKey;
  /** The tool's root route, which links open, too. */
  route: RouteName & keyof typeof pageLinks;
  /** Opens the tool's first page. */
  open: () => void;
  /** Its name in the home page's ads and in in-app messages, if it isn't the key here. */
  campaign?: string;
  /** Its name in the event for a press on the home page, if it isn't the key here. */
  pressEvent?: string;
  /** Selects the QR code on shared pictures. */
  shareCode: string;
  /**
   * All query keys of the tool start with this. `clearUserQueries` keeps them when the session expires, for the open page that
   * waits for its owner.
   */
  queryKeyPrefix: string;
};

const home = { screen: 'home' } as const;
const details = { screen: 'details' } as const;

/** The health tools, in the order in which the home shows them. */
export const tools = {
  calorie_tracker: {
    name: 'texts.calorie_tracker',
    route: 'calorie_tracker',
    open: () => openRoute('calorie_tracker', details),
    shareCode: 'calorie_tracker',
    queryKeyPrefix: 'calorie_tracker',
  },
  drink_water_reminder: {
    name: 'texts.drink_water_reminder',
    route: 'drink_water_reminder',
    open: () => openRoute('drink_water_reminder', home),
    shareCode: 'water_reminder',
    queryKeyPrefix: 'water_reminder',
  },
  spiritual_wellness: {
    name: 'texts.spiritual_wellness',
    route: 'spiritual_wellness',
    open: () => openRoute('spiritual_wellness', home),
    shareCode: 'spiritual_wellness',
    queryKeyPrefix: 'spiritual_wellness',
  },
  air_quality_tracker: {
    name: 'texts.air_quality_tracker',
    shortName: 'texts.air_quality',
    route: 'air_quality',
    open: () => openRoute('air_quality'),
    campaign: 'air_quality_analyzer',
    shareCode: 'air_quality_tracker',
    queryKeyPrefix: 'air_quality',
  },
  baby_cry_analyzer: {
    name: 'texts.baby_cry_analyzer',
    route: 'baby_cry_analyzer',
    open: () => openRoute('baby_cry_analyzer', home),
    shareCode: 'baby_cry_analyzer',
    queryKeyPrefix: 'baby_cry',
  },
  period_tracker: {
    name: 'texts.period_tracker',
    route: 'period_tracker',
    open: () => openRoute('period_tracker', home),
    shareCode: 'period_tracker',
    queryKeyPrefix: 'period_tracker',
  },
  ehr_analyzer: {
    name: 'texts.health_report_insights',
    shortName: 'texts.report_analyzer',
    route: 'ehr',
    open: () => openRoute('ehr', details),
    pressEvent: 'medical_report_analyzer',
    shareCode: 'report_analyzer',
    queryKeyPrefix: 'ehr',
  },
  face_skin_scanner: {
    name: 'texts.face_skin_scanner',
    route: 'face_skin_scanner',
    open: () => openRoute('face_skin_scanner', home),
    shareCode: 'face_skin_scanner',
    queryKeyPrefix: 'faceSkinScanner',
  },
} as const satisfies Record<string, ToolFacts>;

export type ToolId = keyof typeof tools;

/** Returns a tool with all optional fields in its type. `tools[id]` only has those that every tool sets. */
export const toolFacts = (id: ToolId): ToolFacts => tools[id];
