/*
 * Answers the app's requests for forecasts, tarot and personal readings, and serves the web pages
 * of shared readings. The handlers hold no state of their own: they read and change
 * world.tools.spiritualWellness. Sharing adds a reading to its shared list and returns a link, and
 * the route below finds the reading again by the id in that link. The missing list removes signs
 * from forecasts and sections from personal reports.
 */
import { randomUUID } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { spiritualWellnessApiEndpoints } from '@/mini-apps/spiritual-wellness/api/endpoints';
import { spiritualWellnessPaths } from '@/mini-apps/spiritual-wellness/api/paths';
import { page } from '../../http/page';
import { route } from '../../http/router';
import { bangkokTime } from '../../world/bangkok';
import type { World } from '../../world/world';
import { type ServiceHandlers, serve } from '../serve';
import { drawReading } from './drawReading';
import { readingPage } from './readingPage';
import { signs } from './signs';
import { writeForecast } from './writeForecast';
import { writePersonalReading } from './writePersonalReading';

type SpiritualHandlers = Required<ServiceHandlers<typeof spiritualWellnessApiEndpoints>>;

const languages = { EN: 'en', TH: 'th', ID: 'id' } as const;
/** Thai is the default, so that it is noticed if the app doesn't send the language. */
const languageOf = (code: keyof typeof languages = 'TH') => languages[code];

const getForecasts: SpiritualHandlers['getForecasts'] = ({ queries: { type, language, sign: key }, world, now }) => {
  // The first ten characters name the day, the first seven the month. The date becomes part of the
  // seed in writeForecast, so the shorter form keeps a monthly text the same for the whole month.
  const date = bangkokTime(now).slice(0, type === 'daily' ? 10 : 7);
  const { missing } = world.tools.spiritualWellness;
  // Without a key all signs are asked for. An unknown key leaves none, and the answer is then a
  // success with no forecasts.
  const asked = signs.filter((sign) => (!key || sign.key === key) && !missing.includes(sign.key));
  const forecasts = asked.map((sign) => {
    const forecast = writeForecast({ sign, type, date, language: languageOf(language) });
    // Pairs of key and value, from which Object.fromEntries builds an object keyed by sign.
    return [sign.key, { sign: sign.key, forecast, date }];
  });
  return { success: true, forecasts: Object.fromEntries(forecasts) };
};

const generateShareableReading: SpiritualHandlers['generateShareableReading'] = async ({ body, world, request }) => {
  await setTimeout(600);
  const shareId = randomUUID();
  // The new id comes after the spread, so that a shareId in the body can't replace it.
  world.tools.spiritualWellness.shared.push({ ...body, shareId });
  return { success: true, shareUrl: `${new URL(request.url).origin}/readings/${shareId}` };
};

/**
 * Filters only the top level of a report, so a name such as "careerPurpose" removes that section
 * with everything in it.
 */
const without = <Section>(report: Record<string, Section>, { tools }: World) =>
  Object.fromEntries(Object.entries(report).filter(([name]) => !tools.spiritualWellness.missing.includes(name)));

/** The service for forecasts, tarot and personal readings. The Indonesian app uses other URLs for some of it. */
export const spiritualWellness = serve('/functions', spiritualWellnessPaths, spiritualWellnessApiEndpoints, {
  getForecasts,
  getForecastsIndo: getForecasts,

  generateTarotReading: async ({ body: { spreadType, language }, request }) => {
    await setTimeout(1200);
    const { origin } = new URL(request.url);
    // Pictures are addressed on the origin that the app called. The file name is encoded, so that
    // spaces or slashes in it stay within one path segment.
    const addressOf = (file: string) =>
      `${origin}/cdn/spiritual-wellness-mini-app/tarot-cards/${encodeURIComponent(file)}`;
    const reading = drawReading({ spreadType, language: languageOf(language), addressOf });
    return { success: true, spreadType, ...reading };
  },

  generatePersonalReading: async ({ body: { birthData, language }, world }) => {
    await setTimeout(1500);
    return { success: true, report: without(writePersonalReading(birthData, languageOf(language)), world) };
  },

  generateShareableReading,
  generateShareableReadingIndo: generateShareableReading,
});

export const readingRoutes = [
  route('GET', '/readings/:shareId', ({ world, params }) => {
    // An id that isn't in the list, for instance after the state was created anew, leads to the
    // page below.
    const shared = world.tools.spiritualWellness.shared.find(({ shareId }) => shareId === params.shareId);
    if (shared) return readingPage(shared, world.country);
    const title = 'This reading is gone';
    return page({
      title,
      language: 'en',
      style: 'h1 { padding: 48px 24px; font-size: 22px }',
      body: `<h1>${title}</h1>`,
    });
  }),
];
