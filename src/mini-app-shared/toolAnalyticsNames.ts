import { type ToolId, toolFacts, tools } from '@/base/tools';
import type { ScreenshotShareCode } from '@/device/capture/shareCodes';

/** Without the medical reports, which are a part of the chat. */
export type Tool = Exclude<ToolId, 'ehr_analyzer'>;

type Names = {
  /** The name of the screen event. */
  event: string;
  /** The page's name for the push service, which is told each time the page comes to the front. */
  page: string;
  /** The tool's name for in-app messages. Empty if the page's own name is enough. */
  app: string;
  /** The screen's name when a screenshot is taken, and when its card is shown. */
  screenshot: string;
  card: string;
  /** The screen's name when a button of the card is pressed. */
  buttons: string;
  /** Selects the card's QR code. */
  code: ScreenshotShareCode;
};

const PAGES_WITHOUT_APP_NAME = ['baby_generator', 'skin_comparison'];

/** The names of a tool's page in analytics. They follow no common rule, but existing reports depend on them. */
export const toolAnalyticsNames = (tool: Tool, page?: string): Names => {
  const { campaign = tool } = toolFacts(tool);
  const screen = page ? `${tool}_${page}` : tool;
  const card = tool === 'face_skin_scanner' ? screen : tool;
  return {
    event: screen === 'period_tracker' ? 'period_tracker_home' : screen,
    page: screen,
    app: page && PAGES_WITHOUT_APP_NAME.includes(page) ? '' : campaign,
    screenshot: tool === 'calorie_tracker' ? tool : screen,
    card,
    buttons: page === 'skin_comparison' ? tool : card,
    code: tools[tool].shareCode,
  };
};
