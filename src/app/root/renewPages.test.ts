import { startPhone } from '@/api/testing/startPhone';

startPhone();
const { beginAnew }: typeof import('./renewPages') = require('./renewPages');

type Page = { name: string; params?: object };

const file = { uri: 'file:///report.pdf' };

test.each<[what: string, open: Page[], anew: Page[]]>([
  [
    'pages that stand for themselves',
    [{ name: 'settings' }, { name: 'about', params: { id: 5 } }],
    [
      { name: 'settings', params: {} },
      { name: 'about', params: { id: 5 } },
    ],
  ],
  [
    'what was answered',
    [
      { name: 'details', params: { slug: 'teeth' } },
      { name: 'result', params: { answers: {} } },
    ],
    [{ name: 'details', params: { slug: 'teeth' } }],
  ],
  [
    'words and a file for a chat',
    [{ name: 'ehr', params: { channel_url: 'room', message: 'Hi', initialFile: file } }],
    [{ name: 'ehr', params: { channel_url: 'room' } }],
  ],
])('the next person gets another page: %s', (_, open, anew) => {
  const routes = open.map((page, place) => ({ key: String(place), ...page }));
  const { key, state } = beginAnew({
    key: 'feature',
    name: 'feature',
    state: { index: open.length - 1, routes },
  } as never);
  expect(key).toBe('feature');
  expect(state?.index).toBe(anew.length - 1);
  expect(state?.routes).toEqual(anew.map((page, place) => ({ key: `${place}+`, ...page })));
});
