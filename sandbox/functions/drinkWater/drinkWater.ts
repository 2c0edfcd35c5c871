import { randomUUID } from 'node:crypto';
import { waterReminderApiEndpoints } from '@/mini-apps/drink-water/api/endpoints';
import { waterReminderPaths } from '@/mini-apps/drink-water/api/paths';
import { nothingYet } from '../../http/Refusal';
import { rangedFile } from '../../http/rangedFile';
import { route } from '../../http/router';
import { bangkokTime } from '../../world/bangkok';
import type { World } from '../../world/world';
import { refuse, serve } from '../serve';
import { addressOfFile, storeFile } from '../storedFiles';
import { waterClip } from './clip/waterClip';
import { dailyGoal } from './dailyGoal';

const DAY = 86_400_000;
const WEEK = [6, 5, 4, 3, 2, 1, 0];

const personOf = ({ tools: { drinkWater } }: World, userId: string) => {
  drinkWater.people[userId] ??= { drinks: [], cups: [] };
  return drinkWater.people[userId];
};

const dayOf = (moment: Date) => bangkokTime(moment).slice(0, 10);

const totalOn = (world: World, userId: string, date: string) => {
  const drinks = personOf(world, userId).drinks.filter(({ timestamp }) => dayOf(new Date(timestamp)) === date);
  return { date, totalMl: drinks.reduce((sum, { amountMl }) => sum + amountMl, 0), logCount: drinks.length };
};

/** The weekday in the language of the user's reminders ("Mon"), or a date in digits while that isn't known. */
const nameDay = (moment: Date, language: string | null | undefined) =>
  new Intl.DateTimeFormat(language ?? 'en-GB', {
    timeZone: 'Asia/Bangkok',
    ...(language ? { weekday: 'short' } : { day: 'numeric', month: 'numeric' }),
  }).format(moment);

/** The water reminder's service. Days are those of Bangkok. */
export const drinkWater = serve('/functions', waterReminderPaths, waterReminderApiEndpoints, {
  logWaterIntake: ({ body, world, now }) => {
    const { userId, amountMl, cupId, cupName, cupImageName, notes = '' } = body;
    const { drinks, cups } = personOf(world, userId);
    const time = now.toISOString();
    const times = { timestamp: body.timestamp ?? time, createdAt: time, updatedAt: time };
    const drink = { id: randomUUID(), userId, amountMl, cupId, cupName, cupImageName, notes, ...times };
    drinks.push(drink);
    // The assistant's mug isn't one of the user's own cups.
    const cup = cups.find(({ id }) => id === cupId);
    if (cup) Object.assign(cup, { usageCount: (cup.usageCount ?? 0) + 1, lastUsedAt: time });
    return drink;
  },

  getDailyTotal: ({ queries: { userId, date }, world }) => {
    const total = totalOn(world, userId, date);
    if (total.logCount === 0) throw nothingYet(200);
    return total;
  },

  getWeeklyStats: ({ queries: { userId }, world, now }) => {
    const { settings, drinks } = personOf(world, userId);
    if (drinks.length === 0) throw nothingYet(200);
    const days = WEEK.map((ago) => new Date(now.getTime() - ago * DAY));
    return {
      stats: days.map((day) => ({
        ...totalOn(world, userId, dayOf(day)),
        formattedDate: nameDay(day, settings?.language),
      })),
    };
  },

  calculateIntake: ({ body, world }) => {
    const person = personOf(world, body.userId);
    const recommendedDailyMl = dailyGoal(body);
    person.settings = { ...person.settings, ...body, recommendedDailyMl };
    return { success: true, recommendedDailyMl, settings: { userId: body.userId } };
  },

  getSettings: ({ queries, world }) => {
    const { settings } = personOf(world, queries.userId);
    if (!settings) throw refuse(404, 'No such settings');
    return { success: true, settings };
  },

  saveNotificationSettings: ({ body, world }) => {
    const person = personOf(world, body.userId);
    person.settings = { ...person.settings, ...body };
    return { success: true };
  },

  getCustomCups: ({ queries, world }) => {
    const { cups } = personOf(world, queries.userId);
    return cups.length > 0 ? { cups } : {};
  },

  createCustomCup: ({ body, world, now }) => {
    const { cups } = personOf(world, body.userId);
    const time = now.toISOString();
    const displayOrder = Math.max(0, ...cups.map((cup) => cup.displayOrder ?? 0)) + 1;
    const cup = { color: '#338BFF', ...body, id: randomUUID(), displayOrder, usageCount: 0, createdAt: time };
    cups.push(cup);
    return cup;
  },

  deleteCustomCup: ({ queries: { userId, id }, world }) => {
    const person = personOf(world, userId);
    if (!person.cups.some((cup) => cup.id === id)) throw refuse(404, 'No such cup');
    person.cups = person.cups.filter((cup) => cup.id !== id);
    return { success: true };
  },

  uploadImage: ({ body: { file }, world }) => ({
    success: true,
    imageName: storeFile(world, file),
    thumbnailName: storeFile(world, file),
  }),

  getSignedUrl: ({ queries: { imageName }, world, request }) => {
    if (!world.storedFiles.has(imageName)) throw refuse(404, 'No such picture');
    return { imageUrl: addressOfFile(request, imageName) };
  },
});

export const drinkWaterSideRoutes = [
  route('GET', '/cdn/drink-water-reminder-mini-app/water-video.mp4', ({ request }) =>
    rangedFile(request, waterClip(), 'video/mp4'),
  ),
];
