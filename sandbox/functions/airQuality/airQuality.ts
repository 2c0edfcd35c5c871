/*
 * Answers the air quality tracker's API and serves the page that its confirmation links open. What
 * a user saves is kept by user id in `world.tools.airQuality.people`. Confirming a mobile number
 * or email address takes two steps: `sendLink` stores a message with a fresh code, and opening
 * `/air-alerts/:code` copies the message's recipient into the user's record. The status endpoints
 * look for it there, so they report nothing confirmed until the link has been opened.
 */
import { randomUUID } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { airQualityApiEndpoints } from '@/mini-apps/air-quality/api/endpoints';
import { airQualityPaths } from '@/mini-apps/air-quality/api/paths';
import { page } from '../../http/page';
import { nothingYet } from '../../http/Refusal';
import { file } from '../../http/responses';
import { route } from '../../http/router';
import type { World } from '../../world/world';
import { serve } from '../serve';
import { aqiAt, pollutantsOf, weatherAt } from './airAt';
import type { Channel } from './airState';
import { lungsPicture } from './lungsPicture';
import { readingAt } from './readingAt';
import { findStation, stationsIn } from './stations';
import { writeAdvice } from './writeAdvice';

/**
 * Creates the record on first use, so callers can set or delete fields without a check. Even
 * asking for a status leaves an empty record behind.
 */
const personOf = ({ tools }: World, userId: string) => {
  tools.airQuality.people[userId] ??= {};
  return tools.airQuality.people[userId];
};

/** Sends a new link. What the user had confirmed before no longer counts. */
const sendLink = (world: World, request: Request, channel: Channel, userId: string, to: string) => {
  const code = randomUUID();
  // Only this channel is cleared: a new SMS link leaves a confirmed email address as it is.
  delete personOf(world, userId)[channel];
  // Uses the origin of the request, so the link leads back to the address under which the sandbox
  // was reached.
  const text = `Tavoro: ${new URL(request.url).origin}/air-alerts/${code}`;
  world.tools.airQuality.messages.push({ code, userId, channel, to, text });
  return { success: true, message: 'Sent' };
};

/**
 * The air quality tracker's service. Readings depend on place and hour. Saving the alert settings isn't answered with `success`,
 * as the real service doesn't promise it.
 */
export const airQuality = serve('/functions', airQualityPaths, airQualityApiEndpoints, {
  // An `aqi` of `null` in the state is passed on as `undefined`. Any number, even 0, is passed on
  // as it is.
  getAirVisualNearestCity: ({ queries, world, now }) => ({
    status: 'ok',
    data: readingAt(queries, now, world.tools.airQuality.aqi ?? undefined),
    timestamp: now.toISOString(),
  }),

  getPlacesByMap: ({ queries: { NElat, NElon, SWlat, SWlon }, now }) => ({
    status: 'ok',
    data: stationsIn({ north: NElat, east: NElon, south: SWlat, west: SWlon }, now),
  }),

  getStationDetails: ({ queries, now }) => {
    const station = findStation(queries.id);
    // An unknown station isn't refused: the answer is still `ok`, but has no `data`.
    if (!station) return { status: 'ok' };
    const { temperature, humidity, windSpeed, pressure } = weatherAt(station, now);
    // The pollutants are derived from the station's AQI at the same moment as the weather. An AQI
    // of 92 lies between the limits 50 and 100, so `pm25` is 9 + 42/50 × 26.4, rounded to 31.2.
    return {
      status: 'ok',
      data: { weather: { temperature, humidity, windSpeed, pressure }, pollutants: pollutantsOf(aqiAt(station, now)) },
    };
  },

  saveAlertSettings: ({ body: { userId, settings, language }, world }) => {
    // Replaces the earlier settings as a whole, but leaves the user's place, player id and
    // confirmed contacts alone.
    Object.assign(personOf(world, userId), { settings, language });
    return { message: 'Saved' };
  },
  saveOneSignalPlayerId: ({ body: { userId, oneSignalPlayerId }, world }) => {
    personOf(world, userId).playerId = oneSignalPlayerId;
    return { success: true };
  },
  updateUserLocation: ({ body: { userId, location }, world }) => {
    personOf(world, userId).place = location;
    return { success: true };
  },

  sendSmsValidation: ({ body, world, request }) => sendLink(world, request, 'sms', body.userId, body.mobile),
  checkSmsVerificationStatus: ({ body, world }) => {
    // A number that isn't confirmed yet is reported by a thrown refusal, not by `mobileVerified:
    // false`. The email endpoint differs: it always succeeds and carries the result in
    // `emailVerified`.
    if (!personOf(world, body.userId).sms) throw nothingYet(404);
    return { success: true, mobileVerified: true };
  },
  clearSmsVerification: ({ body, world }) => {
    delete personOf(world, body.userId).sms;
    return { success: true };
  },

  sendEmailValidation: ({ body, world, request }) => sendLink(world, request, 'email', body.userId, body.email),
  checkEmailVerificationStatus: ({ body, world }) => {
    const { email } = personOf(world, body.userId);
    return { success: true, emailVerified: email !== undefined };
  },
  clearEmailVerification: ({ body, world }) => {
    delete personOf(world, body.userId).email;
    return { success: true };
  },

  getAIRecommendations: async ({ body }) => {
    // This is the `setTimeout` of `node:timers/promises`, which can be awaited. The global one
    // would return at once and the advice would come without a pause.
    await setTimeout(1500);
    return { recommendations: writeAdvice(body) };
  },
});

/**
 * Both strings become part of the HTML as they are, so special characters have to be escaped by
 * the caller. The calls below pass fixed texts.
 */
const messagePage = (title: string, text: string) =>
  page({
    title,
    language: 'en',
    style: 'body { padding: 48px 24px; text-align: center } h1 { margin-bottom: 12px; font-size: 22px }',
    body: `<h1>${title}</h1><p>${text}</p>`,
  });

export const airPageRoutes = [
  route('GET', '/cdn/air-quality-tracker-mini-app/ruvo-comic-lungs.png', () => file(lungsPicture, 'image/svg+xml')),

  /** The page behind the link in a message. Only a user's newest link is valid. */
  route('GET', '/air-alerts/:code', ({ world, params }) => {
    const { messages } = world.tools.airQuality;
    const message = messages.find(({ code }) => code === params.code);
    // The newest is sought per user and channel, so an email link stays valid when an SMS link is
    // sent after it.
    const newest = messages.findLast(
      ({ userId, channel }) => userId === message?.userId && channel === message.channel,
    );
    // Covers unknown codes as well as links that a newer one has replaced.
    if (!message || message !== newest)
      return messagePage('This link is out of date', 'Please ask for a new one in the app.');
    // Stores the recipient itself, not just a flag. Opening the link twice gives the same result.
    personOf(world, message.userId)[message.channel] = message.to;
    return messagePage('Thank you!', 'You can go back to the Tavoro app now.');
  }),
];
