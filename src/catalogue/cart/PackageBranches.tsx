import type { ReactElement } from 'react';
import { useProductCartBranches } from '@/api/packages/cartQueries';
import { useUserLocation } from '@/api/session/geolocation';
import { VerticalFlatListLoader } from '@/elements/VerticalFlatListLoader';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { BranchesVerticalFlatList } from '../branches/BranchesVerticalFlatList';

/** The branches that have a package, with their distances once the position is known. */
export const usePackageBranches = (packageId: number, enabled = true) => {
  const { userLocation, isFetched } = useUserLocation();
  return useProductCartBranches({
    params: { id: packageId },
    queries: { user_location: userLocation },
    queryOptions: { enabled: enabled && isFetched },
  });
};

type Props = {
  packageId: number;
  chosen: number | undefined;
  isDisabled: boolean;
  /** A press on the chosen branch takes the choice back. */
  onChoose: (id: number | undefined) => void;
  /** Stays above the branches. */
  header?: ReactElement;
};

/** Where a package can be used, to choose one branch on a sheet. */
export const PackageBranches = ({ packageId, chosen, isDisabled, onChoose, header }: Props) => {
  const branches = usePackageBranches(packageId);
  return (
    <WhenLoaded query={branches} loader={<VerticalFlatListLoader variant="transparent" />}>
      {({ data }) => (
        <BranchesVerticalFlatList
          data={data}
          variant="secondary"
          useListOffset={false}
          imageSize={58}
          isDisabled={isDisabled}
          selectedBranchId={chosen}
          onSelectBranch={({ id }) => onChoose(id === chosen ? undefined : id)}
          ListHeaderComponent={header}
        />
      )}
    </WhenLoaded>
  );
};
