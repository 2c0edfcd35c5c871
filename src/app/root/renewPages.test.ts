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
  [
    'the way into a talk with the pharmacist',
    [{ name: 'details', params: { url: 'https://pharmacist.test/mali' } }],
    [{ name: 'details', params: {} }],
  ],
])('the next person gets another page: %s', (_, open, anew) => {
  const routes = open.map((page, place) => ({ key: String(place), ...page }));
  const { key, params, state } = beginAnew({
    key: 'feature',
    name: 'feature',
    params: { screen: open[0]?.name, params: open[0]?.params },
    state: { index: open.length - 1, routes },
  } as never);
  expect(key).toBe('feature');
  expect(params).toBeUndefined();
  expect(state?.index).toBe(anew.length - 1);
  expect(state?.routes).toEqual(anew.map((page, place) => ({ key: `${place}+`, ...page })));
});
