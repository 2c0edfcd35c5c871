import assert from 'node:assert/strict';
import { fakeCamera } from './support/camera';
import { journey } from './support/journey';
import { setVisibility } from './support/steps';

/** The first photo is never delivered, as if its camera had been switched off. Runs in the page. */
const losePhoto = () => {
  const { createImageBitmap } = window;
  window.createImageBitmap = () => {
    window.createImageBitmap = createImageBitmap;
    return new Promise(() => {});
  };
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

const setup = { lang: 'en', permissions: ['camera'] };

journey(
  'the camera crops a photo to the middle square, also after an earlier one was lost',
  setup,
  async ({ page, sandbox }) => {
    await page.addInitScript(fakeCamera, { ground: 'red', square: 'blue' });
    await page.addInitScript(losePhoto);
    await page.goto(`${sandbox.url}/kit?section=camera`);
    const shutter = page.getByRole('button', { name: 'Take photo' });
    await shutter.click();
    await setVisibility(page, 'hidden');
    await setVisibility(page, 'visible');
    await shutter.click();
    const { width, height, colors } = await page.locator('img').evaluate(readPhoto);
    // The photo is shrunk to 85%, 510 x 680, and cropped to the width that the window shows: 680 * 390 / 844.
    assert.deepEqual([width, height], [314, 314]);
    assert.deepEqual(colors, ['blue', 'red', 'red']);
  },
);
