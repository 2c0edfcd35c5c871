import type { BranchDataItemSchema } from '@/api/branches/schemas';
import { BranchCard } from '@/catalogue/branches/BranchCard';
import { ResultsMap } from './ResultsMap';

type Props = {
  data: BranchDataItemSchema[];
  isLoading: boolean;
  onChangeMapRegion: (viewport: string) => void;
  analyticsListId?: string;
  analyticsListName?: string;
};

const placesOf = ([lat = 0, lng = 0]: number[] = []) => [{ lat, lng }];

/** Branches on a map. */
export const SearchResultBranchesMapList = ({ data, analyticsListId, analyticsListName, ...map }: Props) => (
  <ResultsMap
    {...map}
    data={data.map((item) => ({
      id: item.id,
      name: item.attributes.name,
      places: placesOf(item.attributes.coordinates),
      prices: item.attributes.price_range,
      item,
    }))}
    renderCard={({ id, attributes }) => (
      <BranchCard
        id={Number(id)}
        branch={attributes}
        maxBrandOptions={3}
        numberOfTitleLines={1}
        analyticsListId={analyticsListId}
        analyticsListName={analyticsListName}
        style={{ marginHorizontal: 0, marginTop: 17 }}
      />
    )}
  />
);
