import { parseReport, parseStoredReport } from './parseReport';

const EMPTY = { riskLevel: 'unknown', summary: '', keyInsights: [], analysis: '', recommendations: [] };

test.each([
  ['nothing at all', {}, EMPTY],
  ['fields of another kind', { riskLevel: 3, summary: null, keyInsights: 'thick', recommendations: [null] }, EMPTY],
  ['a level', { riskLevel: 'high' }, { ...EMPTY, riskLevel: 'high' }],
])('a report of %s has no more in it than was said', (_, report, read) => {
  expect(parseReport(report)).toEqual(read);
});

const noted = { summary: 'Fine', keyInsights: ['Clear'], analysis: 'Noted', recommendations: ['Wait'] };

test.each([
  ['an entry without details', { comments: 'Itches' }, { ...EMPTY, summary: 'Itches' }],
  ['what was noted', { comments: 'Itches', metadata: noted }, { ...EMPTY, ...noted }],
  [
    'the whole analysis, also where it found nothing',
    { metadata: { ...noted, fullAnalysis: { summary: 'Long', keyInsights: [], analysis: 'Whole' } } },
    { ...EMPTY, ...noted, keyInsights: [], analysis: 'Whole' },
  ],
])('a kept report shows %s', (_, entry, read) => {
  expect(parseStoredReport(entry)).toEqual(read);
});
