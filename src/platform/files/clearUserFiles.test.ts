/*
 * Runs the real code for temporary files, sharing, screenshots and clearing against a map that
 * plays the phone's storage. The mocks must be registered before the modules under test are
 * loaded, and fake timers let the delayed deletions happen at once. Two tests also read the
 * sources of installed packages, because the folder and file names that the clearing relies on are
 * found only there.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The phone's files, by address. */
const files = new Map<string, string>();
const cache = 'file:///cache';

/**
 * Plays both File and Directory. A folder has no entry of its own: it exists as long as the map
 * has a file below it, so `create` has nothing to do.
 */
class Place {
  uri: string;
  constructor(...parts: (string | { uri: string })[]) {
    this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
  }
  get exists() {
    return [...files.keys()].some((uri) => uri === this.uri || uri.startsWith(`${this.uri}/`));
  }
  get name() {
    return this.uri.split('/').at(-1);
  }
  list() {
    return [...files.keys()].filter((uri) => uri.startsWith(`${this.uri}/`)).map((uri) => new Place(uri));
  }
  create() {}
  write(content: string) {
    files.set(this.uri, content);
  }
  async move(to: Place) {
    to.write(files.get(this.uri) ?? '');
    files.delete(this.uri);
  }
  delete() {
    for (const uri of files.keys()) if (uri === this.uri || uri.startsWith(`${this.uri}/`)) files.delete(uri);
  }
}

const share = jest.fn();
const pictures = { clearMemoryCache: jest.fn(), clearDiskCache: jest.fn() };
jest.doMock('expo-file-system', () => ({
  File: Place,
  Directory: Place,
  Paths: { cache: { uri: cache }, document: { uri: 'file:///data/user/10/app/files' } },
}));
jest.doMock('expo-image', () => ({ Image: pictures }));
jest.doMock('react-native-share', () => ({ default: { open: share } }));
jest.doMock('react-native-view-shot', () => ({
  captureRef: async () => {
    files.set(`${cache}/shot.png`, 'a screen');
    return `${cache}/shot.png`;
  },
}));

/**
 * `jest.doMock` isn't hoisted above imports, so these modules are required here, after the mocks;
 * the type imports vanish at run time.
 */
const { clearUserFiles }: typeof import('./clearUserFiles') = require('./clearUserFiles');
const { withTempFile, deleteOnAbort }: typeof import('./withTempFile') = require('./withTempFile');
const { saveTempFile }: typeof import('./files') = require('./files');
const { shareFile }: typeof import('../share/share') = require('../share/share');
const { captureView }: typeof import('../capture/captureView') = require('../capture/captureView');

beforeEach(() => {
  files.clear();
  jest.useFakeTimers();
});

test.each([
  ['succeeds', async () => ({ success: true })],
  ['is cancelled', async () => ({ success: false })],
  ['fails', async () => Promise.reject(new Error('busy'))],
])('deletes a picture a minute after sharing it %s', async (_, answer) => {
  share.mockImplementation(answer);
  const uri = await captureView({} as never);
  // A failed share may reject; only what happens to the file counts here.
  await shareFile({ uri, name: 'face.png', mimeType: 'image/png' }).catch(() => {});
  const [shared] = [...files.keys()];
  expect(share).toHaveBeenLastCalledWith(expect.objectContaining({ url: shared }));
  expect(shared).toMatch(/\/face\.png$/);
  // One file in total: the screenshot was moved to its new name, and no shot.png stays behind.
  expect(files.size).toBe(1);
  // The async variant also lets promises settle that the timers start.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(files.size).toBe(0);
});

test('deletes a temporary file after its use, or after the user has left its page', async () => {
  // The error has to reach the caller, and the file is gone without any timer being advanced.
  const fail = withTempFile(await saveTempFile('a.jpg', 'image/jpeg', 'face'), () => Promise.reject(new Error('lost')));
  await expect(fail).rejects.toThrow('lost');
  expect(files.size).toBe(0);

  const visit = new AbortController();
  deleteOnAbort(visit.signal, await saveTempFile('b.jpg', 'image/jpeg', 'face'));
  // Ten minutes pass without a deletion: only leaving the page, which aborts the signal, starts
  // it.
  await jest.advanceTimersByTimeAsync(600_000);
  expect(files.size).toBe(1);
  visit.abort();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(files.size).toBe(0);
});

/** Each package puts its files into a folder of its own, whose name is only found in its code. */
const PACKAGES = [
  ['expo-audio', 'Audio'],
  ['expo-camera', 'Camera'],
  ['expo-image-manipulator', 'ImageManipulator'],
  ['expo-image-picker', 'ImagePicker'],
] as const;

test.each(PACKAGES)('deletes the files that %s stores in "%s"', async (name, folder) => {
  const sources = join(__dirname, '../../../node_modules', name, 'android/src/main');
  const code = readdirSync(sources, { recursive: true, encoding: 'utf8' }).filter((path) => path.endsWith('.kt'));
  // Fails when an update of the package no longer mentions the folder, which would leave the
  // user's files on the phone unnoticed.
  expect(code.some((path) => readFileSync(join(sources, path), 'utf8').includes(`"${folder}"`))).toBe(true);

  files.set(`${cache}/${folder}/hers.jpg`, 'a face');
  // Lies in the same cache but isn't the user's, so it must survive: the cache can't simply be
  // emptied as a whole.
  files.set(`${cache}/sentry/report`, 'an error');
  await saveTempFile('hers.jpg', 'image/jpeg', 'a face');
  await clearUserFiles();
  expect([...files.keys()]).toEqual([`${cache}/sentry/report`]);
  expect([pictures.clearMemoryCache, pictures.clearDiskCache].every((clear) => clear.mock.calls.length > 0)).toBe(true);
});

test('deletes photos and videos that were taken for a web page', async () => {
  const code = 'android/src/main/java/com/reactnativecommunity/webview/RNCWebViewModuleImpl.java';
  const source = readFileSync(join(__dirname, '../../../node_modules/react-native-webview', code), 'utf8');
  // Follows from the mocked document folder: "/data/user/10/app/files" gives user 10 and the
  // package "app".
  const shared = 'file:///storage/emulated/10/Android/data/app/files';
  for (const start of ['image-', 'video-']) {
    expect(source).toContain(`prefix = "${start}"`);
    files.set(`${shared}/${start}1.jpg`, 'a prescription');
  }
  expect(source).toContain('getExternalFilesDir(null)');
  // Has neither prefix, so it must stay though it lies in the same folder.
  files.set(`${shared}/map`, 'tiles');
  await clearUserFiles();
  expect([...files.keys()]).toEqual([`${shared}/map`]);
});
