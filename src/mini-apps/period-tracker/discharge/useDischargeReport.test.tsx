import { mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';

const UPLOADED = { success: true, imageName: 'a.jpg', imageUrl: 'https://photos.test/a.jpg' };
const WRITTEN = { success: true, analysis: { riskLevel: 'moderate' } };

const askForReport = async (uploaded: object, written: object) => {
  const phone = mockPhone({ marketplace: ({ path }) => (path.includes('ImageUpload') ? uploaded : written) });
  jest.doMock('@/platform/files/files', () => ({ appendFile: async () => {} }));
  const { useDischargeReport }: typeof import('./useDischargeReport') = require('./useDischargeReport');
  const screen = await renderQueryHook(() => useDischargeReport('mali'));
  return { phone, report: screen.last()('file:///photo.jpg') };
};

test('requests a report on the uploaded photo', async () => {
  const { phone, report } = await askForReport(UPLOADED, WRITTEN);
  expect(await report).toMatchObject({ riskLevel: 'moderate', summary: '' });
  const { success, ...image } = UPLOADED;
  expect(phone.requests.at(-1)?.body).toEqual({ userId: 'mali', ...image, locale: 'en' });
});

test.each([
  ['a refused upload', { ...UPLOADED, success: false }, WRITTEN, 1],
  ['an upload without a name', { ...UPLOADED, imageName: '' }, WRITTEN, 1],
  ['an upload without an address', { ...UPLOADED, imageUrl: undefined }, WRITTEN, 1],
  ['a refused analysis', UPLOADED, { ...WRITTEN, success: false }, 2],
  ['a response without an analysis', UPLOADED, { success: true }, 2],
])('rejects after %s', async (_, uploaded, written, asked) => {
  const { phone, report } = await askForReport(uploaded, written);
  await expect(report).rejects.toThrow();
  expect(phone.requests).toHaveLength(asked);
});
