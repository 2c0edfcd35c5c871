import { setTimeout } from 'node:timers/promises';
import { readPhoto } from '../../pictures/photos';
import { bangkokTime } from '../../world/bangkok';
import type { World } from '../../world/world';
import { refuse } from '../serve';

const LONGEST_SIDE = 1024;

/** Reads a photo, and refuses what the app must not send. */
export const parsePhoto = async (base64: string) => {
  if (base64.startsWith('data:')) throw refuse(400, 'A photo is bare Base64, without "data:"');
  const content = Buffer.from(base64, 'base64');
  const photo = await readPhoto(content);
  if (!photo) throw refuse(400, 'The photo is no JPEG');
  if (Math.max(photo.width, photo.height) > LONGEST_SIDE)
    throw refuse(400, `The photo is ${photo.width} x ${photo.height}, more than ${LONGEST_SIDE}`);
  return { content, photo };
};

export const monthOf = (now: Date) => bangkokTime(now).slice(0, 7);

export const creditsOf = ({ tools: { faceScanner } }: World, userId: string, now: Date) => {
  const used = faceScanner.used[`${userId} ${monthOf(now)}`] ?? 0;
  const isTestUser = faceScanner.testUsers.includes(userId);
  const credits = Math.max(0, faceScanner.maxCredits - used);
  return { used, isTestUser, credits, canGenerate: isTestUser || credits > 0 };
};

/** Takes a credit, and waits as if a picture were being created. */
export const spendCredit = async (world: World, userId: string, now: Date) => {
  const { used, canGenerate } = creditsOf(world, userId, now);
  if (!canGenerate) throw refuse(403, 'No Credits Remaining');
  world.tools.faceScanner.used[`${userId} ${monthOf(now)}`] = used + 1;
  await setTimeout(1200);
  while (world.tools.faceScanner.isHeld) await setTimeout(50);
};
