import type {
  BabyHistoryItem,
  ComparisonHistoryItem,
  HistoryData,
  ScanHistoryItem,
  TransformHistoryItem,
  TransformKind,
} from '../api/types';

export type ScanEntry = { type: 'scan'; item: ScanHistoryItem };
export type ComparisonEntry = { type: 'comparison'; item: ComparisonHistoryItem };
export type BabyEntry = { type: 'baby'; item: BabyHistoryItem };
export type TransformEntry = { type: TransformKind; item: TransformHistoryItem };

/** Something that the scanner once made for the person. */
export type HistoryEntry = ScanEntry | ComparisonEntry | BabyEntry | TransformEntry;

/** The transforms in the order in which they are shown, and where the service lists them. */
const TRANSFORMS = [
  ['futureSelf', 'futureSelf'],
  ['genderSwap', 'genderSwap'],
  ['petTwin', 'petTwin'],
  ['kpopTransform', 'kpopTransform'],
  ['passportPhoto', 'passportPhotos'],
  ['animeTransform', 'animeTransform'],
  ['thaiEraTransform', 'thaiEraTransform'],
  ['bridalTransform', 'bridalTransform'],
  ['hairstyle', 'hairstyles'],
] as const satisfies [TransformKind, keyof HistoryData][];

type Section = { type: HistoryEntry['type']; entries: HistoryEntry[] };

/** One list a kind, without those that are empty. */
export const sectionsOf = ({ scans = [], comparisons = [], babies = [], ...rest }: HistoryData): Section[] => {
  const sections: HistoryEntry[][] = [
    scans.map((item) => ({ type: 'scan', item })),
    comparisons.map((item) => ({ type: 'comparison', item })),
    babies.map((item) => ({ type: 'baby', item })),
    ...TRANSFORMS.map(([type, list]) => (rest[list] ?? []).map((item) => ({ type, item }))),
  ];
  return sections.flatMap(([first, ...others]) => (first ? [{ type: first.type, entries: [first, ...others] }] : []));
};

/** As it is once one of them is deleted. */
export const without = (sections: Section[], id: string) =>
  sections.flatMap(({ type, entries }) => {
    const left = entries.filter(({ item }) => item.id !== id);
    return left.length > 0 ? [{ type, entries: left }] : [];
  });

/** What came of a transform: each kind has its own name for it. */
export const transformedUrl = (item: TransformHistoryItem) =>
  item.futureUrl ||
  item.swappedUrl ||
  item.petUrl ||
  item.kpopUrl ||
  item.passportUrl ||
  item.animeUrl ||
  item.eraUrl ||
  item.bridalUrl ||
  item.styledUrl;

export const childUrl = (child: BabyHistoryItem['boy']) => child?.signedUrl || child?.imageUrl;
