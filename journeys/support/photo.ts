import type { Page } from 'playwright-core';

/** A large photo as a phone takes it, drawn in the page: a face on a ground of some colour. */
export const drawFace = async (page: Page, ground: string) => {
  const content = await page.evaluate((color) => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 3000, height: 4000 });
    const context = canvas.getContext('2d');
    if (!context) return '';
    context.fillStyle = color;
    context.fillRect(0, 0, 3000, 4000);
    context.fillStyle = 'peachpuff';
    context.ellipse(1500, 1900, 900, 1200, 0, 0, 2 * Math.PI);
    context.fill();
    return canvas.toDataURL('image/jpeg').split(',')[1] ?? '';
  }, ground);
  return { name: `${ground}.jpg`, mimeType: 'image/jpeg', buffer: Buffer.from(content, 'base64') };
};

/** Does what opens the phone's window for choosing a photo, and chooses one. */
export const chooseFace = async (page: Page, ground: string, open: () => Promise<unknown>) => {
  const photo = await drawFace(page, ground);
  const chooser = page.waitForEvent('filechooser');
  await open();
  await (await chooser).setFiles(photo);
};
