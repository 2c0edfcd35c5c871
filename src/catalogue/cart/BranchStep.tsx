import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { haptics } from '@/elements/haptics';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { sheetStyles } from '../sheetStyles';
import type { CartFlow, CartFlowState } from './createCartFlow';
import { PackageBranches } from './PackageBranches';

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
        <PackageBranches packageId={packageId} chosen={branchId} isDisabled={isBusy} onChoose={flow.chooseBranch} />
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
