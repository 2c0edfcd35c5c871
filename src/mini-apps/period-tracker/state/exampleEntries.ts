import { subDays } from 'date-fns/subDays';
import type { Lookup } from '@/base/texts/lookup';
import { toIsoDay } from '@/base/time/days';
import type { PeriodEntry, PeriodEntryMetadata, PeriodEntryType } from '../api/endpoints';

const EXAMPLES = [
  ['period', 'day2_heavier_flow', { isPeriodStart: false }],
  ['period', 'period_started_cramps', { isPeriodStart: true }],
  ['pms', 'bloated_craving_chocolate', {}],
  ['mood', 'great_energy_walk', {}],
  ['sex', 'sex_protection', {}],
  ['ovulation', 'ovulation_twinge', {}],
  ['fertile', 'fertile_discharge', {}],
] as const satisfies [PeriodEntryType, string, PeriodEntryMetadata][];

const PREFIX = 'example_';

export const isExampleId = (id: string) => id.startsWith(PREFIX);

/** Examples of entries, one for each of the last seven days. They are never sent to the service. */
export const getExampleEntries = (userId: string, i18n: Lookup, now: Date): PeriodEntry[] =>
  EXAMPLES.map(([type, comments, metadata], index) => ({
    id: `${PREFIX}${index}`,
    userId,
    date: toIsoDay(subDays(now, index + 1)),
    type,
    isPrediction: false,
    isExample: true,
    comments: i18n.t(`period_tracker.examples.${comments}`),
    metadata,
    createdAt: now.toISOString(),
    updatedAt: now.toISOString(),
  }));
