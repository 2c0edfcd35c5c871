import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useProductCartBranches } from '@/api/packages/addToCartQueries';
import { Button, type ButtonProps } from '@/elements/Button';
import { haptics } from '@/elements/haptics';
import { VerticalFlatListLoader } from '@/elements/lists/VerticalFlatListLoader';
import { useVisitState } from '@/elements/visit/useVisitState';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { BranchesVerticalFlatList } from '../branches/BranchesVerticalFlatList';
import { sheetStyles } from '../sheetStyles';
import { useFooterInset } from '../useFooterInset';

type Props = {
  packageId: number;
  /** The branch chosen so far. */
  branchId?: number;
  /** Sticks to the top of the list. */
  header?: ReactElement;
  button: Pick<ButtonProps, 'text' | 'textWeight' | 'loading'>;
  isBusy: boolean;
  onConfirm: (branchId: number) => void;
  /** Called when the button is pressed without a chosen branch. */
  onRefuse: () => void;
  /** Below the button. */
  children?: ReactNode;
};

/** Chooses the branch where a package will be used, with a confirm button below. Fills a sheet. */
export const PackageBranchPicker = ({
  packageId,
  branchId,
  header,
  button,
  isBusy,
  onConfirm,
  onRefuse,
  children,
}: Props) => {
  const branches = useProductCartBranches(packageId);
  const footerInset = useFooterInset();
  const [chosen, setChosen] = useVisitState(`branch ${packageId}`, branchId);

  const confirm = () => {
    if (chosen === undefined) {
      haptics.error();
      onRefuse();
    } else {
      haptics.buttonPress();
      onConfirm(chosen);
    }
  };

  return (
    <>
      <View style={sheetStyles.list}>
        <WhenLoaded query={branches} loader={<VerticalFlatListLoader variant="transparent" />}>
          {({ data }) => (
            <BranchesVerticalFlatList
              data={data}
              variant="secondary"
              useListOffset={false}
              imageSize={58}
              isDisabled={isBusy}
              selectedBranchId={chosen}
              // Pressing the selected branch again deselects it.
              onSelectBranch={({ id }) => setChosen(id === chosen ? undefined : id)}
              ListHeaderComponent={header}
            />
          )}
        </WhenLoaded>
      </View>
      <View style={[sheetStyles.footer, footerInset]}>
        <Button
          loading={isBusy}
          {...button}
          size="lg"
          textSize="lg"
          disabled={isBusy}
          style={chosen === undefined && styles.faded}
          onPress={confirm}
        />
        {children}
      </View>
    </>
  );
};

const styles = StyleSheet.create({ faded: { opacity: 0.32 } });
