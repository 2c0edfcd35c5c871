import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { fakeMicrophone, measureRecording, TONE_HZ } from './support/microphone';
import { entry, withEntries } from './support/periodEntries';
import { button } from './support/steps';

/** Opens the tracker with one entry of today, and lets it use the microphone. */
const withEntry = (fields: Parameters<typeof entry>[2]) => ({
  ...withEntries(entry('one', 0, fields)),
  permissions: ['microphone', 'notifications'],
});

const openWithMicrophone = async (page: Page) => {
  await page.addInitScript(fakeMicrophone, TONE_HZ);
  await page.reload();
};

/** How often the microphone was switched on, and whether it still is. */
const microphone = (page: Page) =>
  page.evaluate(() => {
    const { streams } = window as unknown as { streams: MediaStream[] };
    const isOn = streams.some((stream) => stream.getTracks().some(({ readyState }) => readyState === 'live'));
    return { times: streams.length, isOn };
  });

const say = async (page: Page, seconds: number) => {
  await tap(button(page, 'Start recording'), { times: 3, apart: 250 });
  await page.getByText(`0:0${seconds}`).waitFor();
  await tap(button(page, 'Stop recording'));
};

const dictate = async (page: Page) => {
  await tap(button(page, 'Add comments via voice message'));
  await say(page, 1);
  await page.getByText('Transcription:').waitFor();
  await tap(button(page, 'Save Transcription'));
};

journey('adds a dictated comment to a log for a past day', withEntry({}), async ({ page, sandbox }) => {
  await openWithMicrophone(page);
  await tap(button(page, 'How can I help you today?'));
  await tap(button(page, /^Add Log/));
  await tap(page.getByRole('radio', { name: 'Mood' }));
  await tap(button(page, /^Today$/));
  const lastYear = String(new Date().getFullYear() - 1);
  await tap(page.getByRole('radiogroup', { name: 'Year' }).getByRole('radio', { name: lastYear }));
  await tap(button(page, 'Confirm'));
  await button(page, new RegExp(`, ${lastYear}$`)).waitFor();

  await sandbox.changeTool('periodTracker', { heard: 'ปวดท้องนิดหน่อย' });
  await tap(button(page, 'Add comments via voice message'));
  await say(page, 2);
  await page.getByText('ปวดท้องนิดหน่อย').waitFor();
  await tap(button(page, 'Save Transcription'));
  await page.getByText('15/5000').waitFor();
  const [note, ...others] = (await sandbox.tool('periodTracker')).voiceNotes;
  assert.deepEqual(others, []);
  const { seconds, tone } = await page.evaluate(measureRecording, note?.url ?? '');
  assert.ok(seconds >= 1.9, `It lasts ${seconds} s`);
  assert.ok(Math.abs(tone - TONE_HZ) < 0.1 * TONE_HZ, `It sounds at ${tone} Hz`);

  await tap(button(page, /^Save$/), { times: 3, apart: 250 });
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  const { entries } = await sandbox.tool('periodTracker');
  assert.equal(entries.length, 2);
  assert.equal(entries[1]?.comments, 'ปวดท้องนิดหน่อย');
  assert.equal(entries[1]?.date.slice(0, 4), lastYear);
});

journey('closing the recorder stops the recording and uploads nothing', withEntry({}), async ({ page, sandbox }) => {
  await openWithMicrophone(page);
  await tap(page.getByText('Diary Entry'));
  await tap(button(page, 'Add comments via voice message'));
  await tap(button(page, 'Start recording'));
  await page.getByText(/^0:0[1-9]$/).waitFor();
  assert.deepEqual(await microphone(page), { times: 1, isOn: true });
  await page.keyboard.press('Escape');
  await eventually('the microphone is off', async () => !(await microphone(page)).isOn);

  await tap(button(page, 'Add comments via voice message'));
  await page.getByText('0:00').waitFor();
  await page.waitForTimeout(700);
  assert.deepEqual(await sandbox.requests('periodTracker/uploadVoiceNote'), []);
});

const written = withEntry({ comments: 'Slept till noon' });

journey('replaces a written comment by a dictated one only if the user agrees', written, async (tools) => {
  const { page, sandbox } = tools;
  await openWithMicrophone(page);
  await sandbox.changeTool('periodTracker', { heard: 'นอนหลับสบาย' });
  await tap(page.getByText('Slept till noon'));
  const sheet = page.getByRole('dialog');
  await dictate(page);
  await tap(button(page, /^No$/));
  await sheet.getByText('Slept till noon').waitFor();
  assert.equal(await button(page, 'Save Edits').isDisabled(), true);
  await dictate(page);
  await tap(button(page, /^Yes$/));
  await sheet.getByText('นอนหลับสบาย').waitFor();

  await sandbox.answerNext('periodTracker/updateEntry', { status: 500 });
  await tap(button(page, 'Save Edits'));
  await page.getByText('Failed to update entry').waitFor();
  await tap(button(page, 'OK'));
  await tap(button(page, 'Save Edits'));
  await sheet.waitFor({ state: 'detached' });
  assert.equal((await sandbox.tool('periodTracker')).entries[0]?.comments, 'นอนหลับสบาย');
});

const predicted = withEntry({ type: 'period', isPrediction: true, status: 'pending' });

journey('confirms a prediction with a dictated and corrected comment', predicted, async ({ page, sandbox }) => {
  await openWithMicrophone(page);
  await tap(page.getByText('Period Day'));
  await page.getByText('Did you have a period today like we predicted?').waitFor();
  await tap(button(page, /^Yes$/));
  await tap(button(page, 'Add comments via voice message'));
  await say(page, 1);
  await sandbox.answerNext('periodTracker/uploadVoiceNote', { body: { success: false }, delay: 800 });
  await tap(button(page, 'Save Transcription'));
  await page.getByText('Could not upload voice note. Please try again.').waitFor();
  await tap(button(page, 'OK'));

  await tap(button(page, 'Add comments via voice message'));
  await say(page, 1);
  await tap(button(page, 'Save Transcription'));
  await page.getByText('Transcribed Voice Message').waitFor();
  await page.getByRole('textbox').fill('Light, from the evening on');
  await tap(page.getByRole('button', { name: 'Close', exact: true }).last());
  await tap(button(page, 'Keep Editing'));
  await tap(button(page, 'Save Edits'));
  assert.deepEqual((await sandbox.tool('periodTracker')).voiceNotes, []);

  await sandbox.answerNext('periodTracker/updateEntry', { status: 500 });
  await tap(button(page, /^Save$/));
  await page.getByText('Something went wrong. Please try again.').waitFor();
  await tap(button(page, 'OK'));
  await tap(button(page, /^Save$/), { times: 3, apart: 250 });
  await page.getByText('Thanks for Your Feedback').waitFor();
  const [entry] = (await sandbox.tool('periodTracker')).entries;
  assert.deepEqual([entry?.status, entry?.comments], ['confirmed', 'Light, from the evening on']);
  await tap(button(page, 'OK'));
  assert.equal(await page.getByRole('dialog').count(), 0);
});
