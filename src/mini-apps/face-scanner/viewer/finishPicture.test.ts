import { finishPicture } from './finishPicture';

const mockFooters: { asked: unknown[]; answer?: string } = { asked: [] };

jest.mock('../pictures/pictureFiles', () => ({
  stampFooter: async (...given: unknown[]) => {
    mockFooters.asked.push(given);
    return mockFooters.answer;
  },
}));
jest.mock('../generation/prepareFace', () => ({ prepareFace: async (uri: string) => `file ${uri}` }));
jest.mock('@/platform/files/files', () => ({
  downloadBase64: async (address: string) => `loaded ${address}`,
}));

const OWN = 'file:///photo.jpg';
const STORED = 'https://store.test/a.jpg';
const MADE = 'data:image/png;base64,abc';

beforeEach(() => {
  Object.assign(mockFooters, { asked: [], answer: undefined });
});

test.each([
  { address: STORED, kind: 'comparison', footer: [{ imageUrl: STORED }, 'skinScan'], without: `loaded ${STORED}` },
  { address: MADE, kind: 'kpopTransform', footer: [{ imageBase64: 'abc' }, 'kpop'], without: 'abc' },
  { address: OWN, kind: 'baby', footer: [{ imageBase64: `file ${OWN}` }, 'baby'], without: `file ${OWN}` },
  { address: STORED, kind: 'passportPhoto', footer: undefined, without: `loaded ${STORED}` },
] as const)('prepares a $kind picture at $address for saving', async ({ address, kind, footer, without }) => {
  expect(await finishPicture(address, kind)).toBe(without);
  expect(mockFooters.asked).toEqual(footer ? [footer] : []);
  mockFooters.answer = 'with a footer';
  expect(await finishPicture(address, kind)).toBe(footer ? 'with a footer' : without);
});

test('rejects a data URL that isn’t a picture', async () => {
  await expect(finishPicture('data:text/plain,hello', 'scan')).rejects.toThrow();
});
