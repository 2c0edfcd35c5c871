import { StyleSheet, View } from 'react-native';
import { useProductCartBranches } from '@/api/packages/cartQueries';
import { useUserLocation } from '@/api/session/geolocation';
import { useI18n } from '@/app/texts/useI18n';
import { Button } from '@/elements/Button';
import { haptics } from '@/elements/haptics';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { BranchesVerticalFlatList } from '../branches/BranchesVerticalFlatList';
import { sheetStyles } from '../sheetStyles';
import type { CartFlow, CartFlowState } from './createCartFlow';
import './texts';

/** The branches that have a package, with their distances once the position is known. */
export const usePackageBranches = (packageId: number, enabled: boolean) => {
  const { userLocation, isFetched } = useUserLocation();
  return useProductCartBranches({
    params: { id: packageId },
    queries: { user_location: userLocation },
    queryOptions: { enabled: enabled && isFetched },
  });
};

type Props = {
  packageId: number;
  flow: CartFlow;
  state: CartFlowState;
  footerInset: number;
  /** The person must choose first. */
  onRefuse: () => void;
};

export const BranchStep = ({ packageId, flow, state: { branchId, work }, footerInset, onRefuse }: Props) => {
  const { i18n } = useI18n();
  const { data, isLoading } = usePackageBranches(packageId, true);
  const isBusy = work !== 'none';

  const add = () => {
    if (branchId === undefined) {
      haptics.error();
      onRefuse();
    } else {
      haptics.buttonPress();
      flow.addWithBranch();
    }
  };

  const addWithout = () => {
    haptics.buttonPress();
    flow.addWithoutBranch();
  };

  return (
    <>
      <View style={sheetStyles.list}>
        <BranchesVerticalFlatList
          data={data?.data}
          variant="secondary"
          useBranchSelectionVariant
          useListOffset={false}
          imageSize={58}
          isLoading={isLoading}
          isDisabled={isBusy}
          selectedBranchId={branchId}
          onSelectBranch={({ id }) => flow.chooseBranch(id)}
        />
      </View>
      <View style={[sheetStyles.footer, { paddingBottom: footerInset }]}>
        <Button
          text={i18n.t('buttons.add_to_cart')}
          size="lg"
          textSize="lg"
          textWeight="semibold"
          disabled={isBusy}
          loading={work === 'main'}
          style={branchId === undefined && styles.faded}
          onPress={add}
        />
        <Button
          variant="transparent"
          compactHorizontal
          compactVertical
          fullWidth={false}
          rounded={false}
          disabled={isBusy}
          loading={work === 'side'}
          style={styles.later}
          styleContainer={styles.laterRow}
          onPress={addWithout}
        >
          <Text text={i18n.t('texts.add_to_cart_first_and_select_branch_later')} size="sm" />
          <Icon name="arrowRight" size={12} />
        </Button>
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  faded: { opacity: 0.32 },
  later: { alignSelf: 'center', marginTop: 14, marginBottom: 18 },
  laterRow: { gap: 4 },
});
