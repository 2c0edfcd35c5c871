import { parseReport, parseStoredReport } from './parseReport';

const EMPTY = { riskLevel: 'unknown', summary: '', keyInsights: [], analysis: '', recommendations: [] };

test.each([
  ['no fields', {}, EMPTY],
  ['fields of the wrong type', { riskLevel: 3, summary: null, keyInsights: 'thick', recommendations: [null] }, EMPTY],
  ['only a risk level', { riskLevel: 'high' }, { ...EMPTY, riskLevel: 'high' }],
])('fills in what is missing in a report with %s', (_, report, read) => {
  expect(parseReport(report)).toEqual(read);
});

const noted = { summary: 'Fine', keyInsights: ['Clear'], analysis: 'Noted', recommendations: ['Wait'] };

test.each([
  ['the comments of an entry without metadata', { comments: 'Itches' }, { ...EMPTY, summary: 'Itches' }],
  ['the metadata', { comments: 'Itches', metadata: noted }, { ...EMPTY, ...noted }],
  [
    'the full analysis, even if its lists are empty',
    { metadata: { ...noted, fullAnalysis: { summary: 'Long', keyInsights: [], analysis: 'Whole' } } },
    { ...EMPTY, ...noted, keyInsights: [], analysis: 'Whole' },
  ],
])('reads a stored report from %s', (_, entry, read) => {
  expect(parseStoredReport(entry)).toEqual(read);
});
