import type { View } from 'react-native';

export const captureView = async (view: View): Promise<string> => {
  const { default: draw } = await import('html2canvas-pro');
  const canvas = await draw(view as unknown as HTMLElement, { useCORS: true, backgroundColor: null, logging: false });
  const png = await new Promise<Blob | null>((done) => canvas.toBlob(done));
  if (!png) throw new Error('The picture could not be written');
  return URL.createObjectURL(png);
};
