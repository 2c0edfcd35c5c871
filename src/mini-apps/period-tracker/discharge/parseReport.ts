import { asText, asTexts } from '@/mini-app-shared/asText';
import type { PeriodEntry } from '../api/endpoints';

export type DischargeReport = {
  /** "unknown" if the service sent none. A level is never guessed. */
  riskLevel: string;
  summary: string;
  keyInsights: string[];
  analysis: string;
  recommendations: string[];
};

/** Fills in what is missing in a report, so that it can be shown. */
export const parseReport = (report: { [Field in keyof DischargeReport]?: unknown }): DischargeReport => ({
  riskLevel: asText(report.riskLevel) || 'unknown',
  summary: asText(report.summary),
  keyInsights: asTexts(report.keyInsights),
  analysis: asText(report.analysis),
  recommendations: asTexts(report.recommendations),
});

/** The report in a stored entry. The full analysis is preferred to the entry's other fields. */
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
