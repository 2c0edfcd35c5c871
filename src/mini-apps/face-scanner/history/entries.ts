import type { TransformKind } from '@/base/routes/faceTransforms';
import type {
  BabyHistoryItem,
  ComparisonHistoryItem,
  HistoryData,
  ScanHistoryItem,
  TransformHistoryItem,
} from '../api/types';

type ScanEntry = { type: 'scan'; item: ScanHistoryItem };
type ComparisonEntry = { type: 'comparison'; item: ComparisonHistoryItem };
type BabyEntry = { type: 'baby'; item: BabyHistoryItem };
export type TransformEntry = { type: TransformKind; item: TransformHistoryItem };

/** A result in the history. */
export type HistoryEntry = ScanEntry | ComparisonEntry | BabyEntry | TransformEntry;

type Section = { type: HistoryEntry['type']; entries: HistoryEntry[] };

/** Groups the history by kind. Kinds without results are left out. */
export const sectionsOf = ({ scans = [], comparisons = [], babies = [], transforms }: HistoryData): Section[] => {
  const sections: HistoryEntry[][] = [
    scans.map((item) => ({ type: 'scan', item })),
    comparisons.map((item) => ({ type: 'comparison', item })),
    babies.map((item) => ({ type: 'baby', item })),
    ...transforms.map(({ kind, items }) => items.map((item) => ({ type: kind, item }))),
  ];
  return sections.flatMap(([first, ...others]) => (first ? [{ type: first.type, entries: [first, ...others] }] : []));
};

/** Results of different kinds may have the same id. */
const isSame = (one: HistoryEntry, other: HistoryEntry) => one.type === other.type && one.item.id === other.item.id;

export const hasEntry = (sections: Section[], wanted: HistoryEntry) =>
  sections.some(({ entries }) => entries.some((entry) => isSame(entry, wanted)));

/** Removes a deleted result, and its section if that is empty then. */
export const removeEntry = (sections: Section[], deleted: HistoryEntry) =>
  sections.flatMap(({ type, entries }) => {
    const left = entries.filter((entry) => !isSame(entry, deleted));
    return left.length > 0 ? [{ type, entries: left }] : [];
  });

export const childUrl = (child: BabyHistoryItem['boy']) => child?.signedUrl || child?.imageUrl;
