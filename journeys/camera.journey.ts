import assert from 'node:assert/strict';
import { journey } from './support/journey';

/** A camera that sees red, with a blue square in the middle. */
const playCamera = () => {
  const picture = document.createElement('canvas');
  picture.width = 600;
  picture.height = 800;
  const context = picture.getContext('2d');
  setInterval(() => {
    if (!context) return;
    context.fillStyle = 'red';
    context.fillRect(0, 0, 600, 800);
    context.fillStyle = 'blue';
    context.fillRect(200, 300, 200, 200);
  }, 50);
  navigator.mediaDevices.getUserMedia = async () => picture.captureStream();

  // The first photo never comes: its camera is switched off meanwhile.
  const { createImageBitmap } = window;
  window.createImageBitmap = () => {
    window.createImageBitmap = createImageBitmap;
    return new Promise(() => {});
  };
};

const leaveAndComeBack = async () => {
  for (const value of ['hidden', 'visible']) {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
    await new Promise((done) => setTimeout(done, 200));
  }
};

/** The photo on the page: its size, and the colours in its middle and near two corners. */
const readPhoto = async (photo: HTMLElement | SVGElement) => {
  const image = photo as HTMLImageElement;
  await image.decode();
  const { naturalWidth: width, naturalHeight: height } = image;
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  const context = canvas.getContext('2d');
  context?.drawImage(image, 0, 0);
  const colors = [0.5, 0.1, 0.9].map((way) => {
    const [red = 0, , blue = 0] = context?.getImageData(way * width, way * height, 1, 1).data ?? [];
    return red > blue ? 'red' : 'blue';
  });
  return { width, height, colors };
};

const facts = { lang: 'en', permissions: ['camera'] };

journey(
  'a photo is the square in the middle of what the camera sees, also after one was lost',
  facts,
  async ({ page, sandbox }) => {
    await page.addInitScript(playCamera);
    await page.goto(`${sandbox.url}/kit?section=camera`);
    const shutter = page.getByRole('button', { name: 'Take photo' });
    await shutter.click();
    await page.evaluate(leaveAndComeBack);
    await shutter.click();
    const { width, height, colors } = await page.locator('img').evaluate(readPhoto);
    // 85 of 100 of its height, as far as a window of 390 x 844 shows its width.
    assert.deepEqual([width, height], [314, 314]);
    assert.deepEqual(colors, ['blue', 'red', 'red']);
  },
);
