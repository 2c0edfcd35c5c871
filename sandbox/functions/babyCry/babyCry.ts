/*
 * Answers the requests of the baby cry analyzer and serves its white noise and invitation pages.
 * The users' credits, codes and daily counts are in the world's state, where `parentOf` creates an
 * entry at the first contact. Taking a credit and analyzing are separate requests, and the
 * analysis itself doesn't look at the credits. A recording is measured first, then checked, and
 * only then judged.
 */
import { randomBytes } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { babyCryAnalyzerApiEndpoints } from '@/mini-apps/baby-cry/api/endpoints';
import { babyCryAnalyzerPaths } from '@/mini-apps/baby-cry/api/paths';
import { page } from '../../http/page';
import { rangedFile } from '../../http/rangedFile';
import { route } from '../../http/router';
import type { World } from '../../world/world';
import { serve } from '../serve';
import { isNotBaby, judgeCry } from './judgeCry';
import { measureCry } from './measureCry';
import { whiteNoise } from './whiteNoise';
import { remarks } from './words';

/** Credits for a friend who installs the app. */
const REWARD = 5;

/**
 * Returns the stored object itself, so changes by the handlers last. `welcomeCredits` is read only
 * when a user is created, and a later change doesn't reach existing users. The empty `day` stands
 * for no analysis yet.
 */
const parentOf = ({ tools: { babyCry } }: World, userId: string) => {
  babyCry.parents[userId] ??= {
    credits: babyCry.welcomeCredits,
    code: randomBytes(4).toString('hex'),
    day: '',
    analyses: 0,
  };
  return babyCry.parents[userId];
};

/** The baby cry analyzer's service. The app takes a credit before each analysis, which isn't returned if that fails. */
export const babyCry = serve('/functions', babyCryAnalyzerPaths, babyCryAnalyzerApiEndpoints, {
  checkCreditsBabyCry: ({ body, world }) => {
    const { credits, day, analyses } = parentOf(world, body.userId);
    // The count belongs to `day`, so it is left out if the latest analysis was on another day.
    return { success: true, credits, ...(day === world.clock.today() && { dailyAnalysisCount: analyses }) };
  },

  generateReferralLinkBabyCry: ({ body, world, request }) => {
    const { code } = parentOf(world, body.userId);
    return { success: true, referralLink: `${new URL(request.url).origin}/baby-cry-friends/${code}` };
  },

  creditIntegrationBabyCry: ({ body, world }) => {
    const parent = parentOf(world, body.userId);
    // An empty account isn't an error: `success` stays true, and only the absent `canProceed`
    // tells the app to stop. With one credit left the request succeeds and leaves 0, and the next
    // one ends here.
    if (parent.credits <= 0) return { success: true };
    parent.credits -= 1;
    return { success: true, canProceed: true };
  },

  analyzeBabyCry: async ({ body: { audioData, userId, duration, language }, world }) => {
    await setTimeout(1800);
    const heard = measureCry(new Uint8Array(Buffer.from(audioData, 'base64')));
    if (!heard) return { success: false, error: remarks.unreadable[language] };
    // A busy browser drops parts of a recording.
    if (heard.seconds < duration / 2) return { success: false, error: remarks.tooShort[language] };
    // Fetched after the pause, with no `await` before the update, so that analyses running at the
    // same time don't overwrite each other's count.
    const parent = parentOf(world, userId);
    const today = world.clock.today();
    // The new values are worked out before they are assigned, so `parent.day` is still the
    // previous day here. A new day starts again at 1. Sounds that aren't a baby count as well,
    // while unreadable and short recordings have returned before this.
    Object.assign(parent, { day: today, analyses: parent.day === today ? parent.analyses + 1 : 1 });
    if (isNotBaby(heard)) return { success: false, notBabyCry: true };
    return { success: true, result: judgeCry(heard, language) };
  },
});

const invitation = (body: string) =>
  page({
    title: 'Tavoro',
    language: 'en',
    style:
      'body { padding: 48px 24px; text-align: center } h1 { margin-bottom: 12px; font-size: 22px } button { margin-top: 24px; padding: 12px 28px; border: 0; border-radius: 24px; background: #338bff; color: #fff }',
    body,
  });

/**
 * These routes answer with a file or a page, so they stand apart from the endpoints above. The
 * sound is a WAV file, as its content type says, although the path ends in "m4a".
 */
export const babyCrySideRoutes = [
  route('GET', '/cdn/baby-cry-analyzer-mini-app/white_noise_60min_stereo.m4a', async ({ request }) =>
    rangedFile(request, await whiteNoise(), 'audio/wav'),
  ),

  /** The page behind an invitation link. */
  route('GET', '/baby-cry-friends/:code', () =>
    invitation(
      '<h1>A friend invites you to Tavoro</h1><p>Find out why your baby cries, for free.</p><form method="post"><button>Install the app</button></form>',
    ),
  ),
  route('POST', '/baby-cry-friends/:code', ({ world, params }) => {
    // The state is keyed by user id, so the code has to be searched for. An unknown code changes
    // no credits and leads to the page about an outdated link.
    const parent = Object.values(world.tools.babyCry.parents).find(({ code }) => code === params.code);
    if (parent) parent.credits += REWARD;
    return invitation(
      parent ? '<h1>Thank you!</h1><p>Your friend has earned credits.</p>' : '<h1>This link is out of date</h1>',
    );
  }),
];
