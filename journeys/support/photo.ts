import type { Page } from 'playwright-core';

/** A photo of a face, larger than the app uploads it. `ground` is the colour of the background. */
export const drawFace = async (page: Page, ground: string) => {
  const content = await page.evaluate((color) => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 1200, height: 1600 });
    const context = canvas.getContext('2d');
    if (!context) return '';
    context.fillStyle = color;
    context.fillRect(0, 0, 1200, 1600);
    context.fillStyle = 'peachpuff';
    context.ellipse(600, 760, 360, 480, 0, 0, 2 * Math.PI);
    context.fill();
    return canvas.toDataURL('image/jpeg').split(',')[1] ?? '';
  }, ground);
  return { name: `${ground}.jpg`, mimeType: 'image/jpeg', buffer: Buffer.from(content, 'base64') };
};

/** Calls `open`, which opens the phone's photo picker, and picks a photo. */
export const chooseFace = async (page: Page, ground: string, open: () => Promise<unknown>) => {
  const photo = await drawFace(page, ground);
  const chooser = page.waitForEvent('filechooser');
  await open();
  await (await chooser).setFiles(photo);
};
