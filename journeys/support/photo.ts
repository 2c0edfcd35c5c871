import type { Page } from 'playwright-core';

/** Draws a photo of a face. The app has to shrink it before the upload. */
export const drawFace = async (page: Page, background: string) => {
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
  }, background);
  return { name: `${background}.jpg`, mimeType: 'image/jpeg', buffer: Buffer.from(content, 'base64') };
};

/** Calls `open`, which opens the phone's photo picker, and picks a photo. */
export const chooseFace = async (page: Page, background: string, open: () => Promise<unknown>) => {
  const photo = await drawFace(page, background);
  const chooser = page.waitForEvent('filechooser');
  await open();
  await (await chooser).setFiles(photo);
};
