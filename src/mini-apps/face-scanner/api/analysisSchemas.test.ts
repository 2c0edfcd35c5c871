import { AnalyzeResponseSchema, CompareResponseSchema } from './analysisSchemas';

test('drops malformed fields, and keeps the rest of the analysis', () => {
  const texture = { score: 81, level: 'superb', label: 'Smooth', emoji: 7 };
  const read = AnalyzeResponseSchema.parse({
    result: {
      overallScore: '78',
      attributes: { texture, pores: { label: 'Fine' }, acne: 'none' },
      highlights: ['Glow'],
    },
  });
  expect(read).toEqual({
    result: { attributes: { texture: { score: 81, label: 'Smooth' } }, highlights: ['Glow'] },
  });

  const { result } = CompareResponseSchema.parse({ result: { breakdown: [{ attribute: 'Acne', scoreA: 70 }, 'odd'] } });
  expect(result).toEqual({ breakdown: [{ attribute: 'Acne', scoreA: 70 }] });
});
