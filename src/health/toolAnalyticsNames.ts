import { type ToolId, toolFacts, tools } from '@/base/tools';
import type { ScreenshotShareCode } from '@/device/capture/shareCodes';

/** The medical reports are a part of the chat. */
export type Tool = Exclude<ToolId, 'ehr_analyzer'>;

type Names = {
  /** Of its screen event. */
  event: string;
  /** What the push service calls the page, each time that it comes to the front. */
  page: string;
  /** What in-app messages call the tool; empty where the page's own name is enough. */
  app: string;
  /** The screen on which a screenshot was taken, and the one whose card was shared. */
  screenshot: string;
  card: string;
  /** The same, as the card's buttons tell it. */
  buttons: string;
  /** The card's QR picture. */
  code: ScreenshotShareCode;
};

const ONE_NAME = ['baby_generator', 'skin_comparison'];

/** The names under which the services count a tool's page. Their reports go by these, and not every tool is named alike. */
export const toolAnalyticsNames = (tool: Tool, page?: string): Names => {
  const { campaign = tool } = toolFacts(tool);
  const screen = page ? `${tool}_${page}` : tool;
  const card = tool === 'face_skin_scanner' ? screen : tool;
  return {
    event: screen === 'period_tracker' ? 'period_tracker_home' : screen,
    page: screen,
    app: page && ONE_NAME.includes(page) ? '' : campaign,
    screenshot: tool === 'calorie_tracker' ? tool : screen,
    card,
    buttons: page === 'skin_comparison' ? tool : card,
    code: tools[tool].code,
  };
};
