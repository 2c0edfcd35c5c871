import { randomUUID } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { type PeriodEntry, periodTrackerEndpoints } from '@/mini-apps/period-tracker/api/endpoints';
import { periodTrackerPaths } from '@/mini-apps/period-tracker/api/paths';
import { nothingYet } from '../../http/Refusal';
import { file } from '../../http/responses';
import { route } from '../../http/router';
import type { World } from '../../world/world';
import { refuse, serve } from '../serve';
import { addressOfFile, storeFile } from '../storedFiles';
import { cdnPictures } from './cdnPictures';
import { PERIOD_BATCH_KEY, type StoredProfile } from './periodState';
import { photoRoutes, signedAddress } from './photos';
import { type Cycle, cycleOf, predict } from './predict';
import { transcribeSpeech } from './transcribeSpeech';
import { writeCsv } from './writeCsv';
import { writeDischargeReport } from './writeDischargeReport';

const PREDICTED_DAYS = 90;

const orderOf = ({ date, createdAt }: PeriodEntry) => `${date} ${createdAt}`;

const entriesOf = ({ tools }: World, userId: string) =>
  tools.periodTracker.entries
    .filter((entry) => entry.userId === userId)
    .sort((a, b) => (orderOf(a) < orderOf(b) ? 1 : orderOf(a) > orderOf(b) ? -1 : 0));

const ownEntry = (world: World, userId: string, id: string) => {
  const entry = entriesOf(world, userId).find((one) => one.id === id);
  if (!entry) throw refuse(404, 'No such entry');
  return entry;
};

const ownProfile = ({ tools }: World, userId: string): StoredProfile => {
  const profile = tools.periodTracker.profiles[userId];
  if (!profile) throw refuse(404, 'No such user');
  return profile;
};

const addEntry = (world: World, fields: Omit<PeriodEntry, 'id' | 'createdAt' | 'updatedAt'>) => {
  const now = world.clock.now().toISOString();
  const entry = { id: randomUUID(), createdAt: now, updatedAt: now, ...fields };
  world.tools.periodTracker.entries.push(entry);
  return entry;
};

const removeEntries = ({ tools }: World, isGone: (entry: PeriodEntry) => boolean) => {
  const { entries } = tools.periodTracker;
  tools.periodTracker.entries = entries.filter((entry) => !isGone(entry));
  return entries.length - tools.periodTracker.entries.length;
};

/** Replaces the predictions that the user hasn't answered yet. */
const storePredictions = (world: World, userId: string, cycle: Cycle, days: number) => {
  removeEntries(world, (entry) => entry.userId === userId && entry.isPrediction && entry.status === 'pending');
  return predict(cycle, world.clock.today(), days).map(({ date, type, isPeriodStart }) =>
    addEntry(world, {
      userId,
      date,
      type,
      isPrediction: true,
      status: 'pending',
      metadata: isPeriodStart === undefined ? {} : { isPeriodStart },
    }),
  );
};

const ownPhoto = ({ tools, storedFiles }: World, userId: string, imageName: string) => {
  const isOwn = tools.periodTracker.photos.some(({ name, userId: owner }) => name === imageName && owner === userId);
  return isOwn ? storedFiles.get(imageName) : undefined;
};

/** Deletes what the user has told the assistant about their health. */
const clearChat = ({ chat }: World, userId: string) => {
  const channels = (chat.channels.get('female-sexual-health') ?? []).filter(({ userIds }) => userIds.includes(userId));
  for (const { messages } of channels) messages.length = 0;
};

/** The period tracker's service. It has no sign-in: anyone with a user's id can read their records. */
export const periodTracker = serve('/functions', periodTrackerPaths, periodTrackerEndpoints, {
  getUserProfile: ({ queries, world }) => ({ success: true, profile: ownProfile(world, queries.userId) }),
  createUser: ({ body, world }) => {
    const { profiles } = world.tools.periodTracker;
    profiles[body.userId] ??= body;
    return { success: true };
  },
  updateUserProfile: ({ queries, body, world }) => {
    Object.assign(ownProfile(world, queries.userId), body);
    return { success: true };
  },

  getEntries: ({ queries: { userId, limit }, world }) => {
    const entries = entriesOf(world, userId).slice(0, limit);
    if (entries.length === 0) throw nothingYet(404);
    return { success: true, entries };
  },
  createEntry: ({ body, world }) => ({
    success: true,
    entry: addEntry(world, { ...body, isPrediction: body.isPrediction ?? false }),
  }),
  updateEntry: ({ params, body: { userId, ...changes }, world, now }) => {
    Object.assign(ownEntry(world, userId, params.entryId), changes, { updatedAt: now.toISOString() });
    return { success: true };
  },
  deleteEntry: ({ params: { entryId }, body, world }) => {
    ownEntry(world, body.userId, entryId);
    removeEntries(world, ({ id }) => id === entryId);
    return { success: true };
  },

  generateOnboardingPredictions: async ({ body, world }) => {
    const { userId, userProfile, predictionDays = PREDICTED_DAYS } = body;
    await setTimeout(700);
    storePredictions(world, userId, userProfile, predictionDays);
    return { success: true };
  },
  forcePredictionUpdate: async ({ queries: { key, userId }, world }) => {
    if (key !== PERIOD_BATCH_KEY) throw refuse(403, 'Wrong key');
    await setTimeout(700);
    const { profiles } = world.tools.periodTracker;
    const details = (userId ? [userId] : Object.keys(profiles)).map((id) => {
      const firstDays = entriesOf(world, id)
        .filter(
          ({ isPrediction, status, metadata }) => metadata?.isPeriodStart && (!isPrediction || status === 'confirmed'),
        )
        .map(({ date }) => date);
      const cycle = cycleOf(firstDays, profiles[id]?.periodDuration ?? 5);
      if (!cycle) return { status: 'skipped', reason: 'Not enough periods logged' };
      const predictionsCount = storePredictions(world, id, cycle, PREDICTED_DAYS).length;
      return { status: 'success', predictionsCount };
    });
    return { success: true, results: { details } };
  },

  uploadDischargeImage: ({ body: { image, userId }, world, request }) => {
    if (!image.type.startsWith('image/')) throw refuse(400, 'Not a picture');
    const imageName = storeFile(world, image);
    world.tools.periodTracker.photos.push({ name: imageName, userId });
    return { success: true, imageName, imageUrl: signedAddress(request, world, imageName) };
  },
  analyzeDischarge: async ({ body: { userId, imageName, imageUrl, locale = 'en' }, world }) => {
    const photo = ownPhoto(world, userId, imageName);
    if (!photo) throw refuse(404, 'No such photo');
    await setTimeout(1500);
    const analysis = writeDischargeReport(new Uint8Array(await photo.arrayBuffer()), locale);
    addEntry(world, {
      userId,
      date: world.clock.today(),
      type: 'discharge_analysis',
      isPrediction: false,
      comments: analysis.summary,
      metadata: { ...analysis, imageName, imageUrl, analysisType: 'discharge_analysis', fullAnalysis: analysis },
    });
    return { success: true, analysis };
  },
  refreshImageUrl: ({ body: { imageName, userId }, world, request }) =>
    ownPhoto(world, userId, imageName)
      ? { success: true, imageUrl: signedAddress(request, world, imageName) }
      : { success: false },

  uploadVoiceNote: async ({ body: { audioData, userId, entryId = '', transcribe }, world, request }) => {
    const bytes = new Uint8Array(Buffer.from(audioData, 'base64'));
    const speech = transcribeSpeech(bytes);
    if (speech === undefined) throw refuse(400, 'Not a recording');
    const url = addressOfFile(request, storeFile(world, new File([bytes], 'voice.mp4', { type: 'audio/mp4' })));
    const { voiceNotes, heard } = world.tools.periodTracker;
    voiceNotes.push({ url, userId, entryId, bytes: bytes.length });
    if (!transcribe) return { success: true, url };
    await setTimeout(900);
    return { success: true, url, transcription: heard === undefined ? speech : heard };
  },
  deleteVoiceNote: ({ body: { fileUrl, userId }, world }) => {
    const { voiceNotes } = world.tools.periodTracker;
    const index = voiceNotes.findIndex((note) => note.url === fileUrl && note.userId === userId);
    if (index < 0) throw refuse(404, 'No such recording');
    voiceNotes.splice(index, 1);
    world.storedFiles.delete(decodeURIComponent(fileUrl.split('/').at(-1) ?? ''));
    return { success: true };
  },

  exportCSV: ({ queries, world }) => ({ success: true, csv: writeCsv(entriesOf(world, queries.userId)) }),
  contactSupport: ({ body, world }) => {
    if (!body.message.trim()) throw refuse(400, 'The message is empty');
    world.tools.periodTracker.supportMessages.push(body);
    return { success: true };
  },
  deleteUserData: ({ queries: { userId }, world }) => {
    const { periodTracker: state } = world.tools;
    const isOwn = (entry: PeriodEntry) => entry.userId === userId;
    const dischargeAnalysesDeleted = removeEntries(
      world,
      (entry) => isOwn(entry) && entry.type === 'discharge_analysis',
    );
    const entriesDeleted = removeEntries(world, isOwn);
    for (const { name } of state.photos.filter((photo) => photo.userId === userId)) world.storedFiles.delete(name);
    state.photos = state.photos.filter((photo) => photo.userId !== userId);
    clearChat(world, userId);
    return { success: true, deletionSummary: { entriesDeleted, dischargeAnalysesDeleted } };
  },
});

export const periodSideRoutes = [
  ...photoRoutes,
  ...Object.entries(cdnPictures).map(([name, drawing]) =>
    route('GET', `/cdn/period-tracker-mini-app/${name}`, () => file(drawing, 'image/svg+xml')),
  ),
];
