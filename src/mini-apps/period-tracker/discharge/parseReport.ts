import { asText, asTexts } from '@/health/asText';
import type { PeriodEntry } from '../api/endpoints';

export type DischargeReport = {
  /** "unknown" when nobody said: a level is never made up. */
  riskLevel: string;
  summary: string;
  keyInsights: string[];
  analysis: string;
  recommendations: string[];
};

/** A report as it can be shown, whatever is missing in it. */
export const parseReport = (report: { [Field in keyof DischargeReport]?: unknown }): DischargeReport => ({
  riskLevel: asText(report.riskLevel) || 'unknown',
  summary: asText(report.summary),
  keyInsights: asTexts(report.keyInsights),
  analysis: asText(report.analysis),
  recommendations: asTexts(report.recommendations),
});

/** The report that an entry keeps. What the whole analysis says goes before what was noted of it. */
export const parseStoredReport = ({ comments, metadata }: Pick<PeriodEntry, 'comments' | 'metadata'>) => {
  const { fullAnalysis, ...noted } = metadata ?? {};
  return parseReport({
    riskLevel: noted.riskLevel,
    summary: noted.summary || comments,
    keyInsights: fullAnalysis?.keyInsights ?? noted.keyInsights,
    analysis: fullAnalysis?.analysis || noted.analysis,
    recommendations: fullAnalysis?.recommendations ?? noted.recommendations,
  });
};
