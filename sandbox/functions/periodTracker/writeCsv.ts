import type { PeriodEntry } from '@/mini-apps/period-tracker/api/endpoints';

const COLUMNS = ['Date', 'Type', 'Prediction', 'Status', 'Comments', 'Risk level', 'Created at'];

const quoted = (cell: string) => (/[",\n\r]/.test(cell) ? `"${cell.replaceAll('"', '""')}"` : cell);

export const writeCsv = (entries: PeriodEntry[]) => {
  const rows = entries.map(({ date, type, isPrediction, status, comments, metadata, createdAt }) => [
    date,
    type,
    isPrediction ? 'yes' : 'no',
    status ?? '',
    comments ?? '',
    metadata?.riskLevel ?? '',
    createdAt ?? '',
  ]);
  return [COLUMNS, ...rows].map((row) => `${row.map(quoted).join(',')}\r\n`).join('');
};
