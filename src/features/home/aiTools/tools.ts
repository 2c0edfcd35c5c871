import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { open } from '@/base/routes/moves';
import type { RouteName } from '@/base/routes/RootRoutes';
import type { TextKey } from '@/base/texts/table';

type Tool = {
  name: TextKey;
  route: RouteName;
  /** How its openings are counted; not every tool goes by its own name there. */
  event: string;
  open: () => void;
};

const home = { screen: 'home' } as const;
const details = { screen: 'details' } as const;

/** The health tools in the order in which the home shows them, by the names of their splashes. */
export const tools = {
  calorie_tracker: {
    name: 'texts.calorie_tracker',
    route: 'calorie_tracker',
    event: 'calorie_tracker',
    open: () => open('calorie_tracker', details),
  },
  drink_water_reminder: {
    name: 'texts.drink_water_reminder',
    route: 'drink_water_reminder',
    event: 'drink_water_reminder',
    open: () => open('drink_water_reminder', home),
  },
  spiritual_wellness: {
    name: 'texts.spiritual_wellness',
    route: 'spiritual_wellness',
    event: 'spiritual_wellness',
    open: () => open('spiritual_wellness', home),
  },
  air_quality_analyzer: {
    name: 'texts.air_quality_tracker',
    route: 'air_quality',
    event: 'air_quality_tracker',
    open: () => open('air_quality'),
  },
  baby_cry_analyzer: {
    name: 'texts.baby_cry_analyzer',
    route: 'baby_cry_analyzer',
    event: 'baby_cry_analyzer',
    open: () => open('baby_cry_analyzer', home),
  },
  period_tracker: {
    name: 'texts.period_tracker',
    route: 'period_tracker',
    event: 'period_tracker',
    open: () => open('period_tracker', home),
  },
  ehr_analyzer: {
    name: 'texts.health_report_insights',
    route: 'ehr',
    event: 'medical_report_analyzer',
    open: () => open('ehr', details),
  },
  face_skin_scanner: {
    name: 'texts.face_skin_scanner',
    route: 'face_skin_scanner',
    event: 'face_skin_scanner',
    open: () => open('face_skin_scanner', home),
  },
} satisfies Record<string, Tool>;

export type ToolId = keyof typeof tools;

export const countToolPress = (id: ToolId) =>
  captureAnalyticsEvent(`home_screen_icon_click_mini_app_${tools[id].event}`);
