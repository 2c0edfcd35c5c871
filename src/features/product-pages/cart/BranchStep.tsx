import { StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { PackageBranchPicker } from '@/catalogue/cart/PackageBranchPicker';
import { haptics } from '@/elements/haptics';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { Text } from '@/elements/Text';
import type { CartFlow, CartFlowState } from './createCartFlow';

type Props = {
  packageId: number;
  flow: CartFlow;
  state: CartFlowState;
  /** Called when the user confirms without having chosen a branch. */
  onRefuse: () => void;
};

/** Lets the user choose a branch for the package, or add it without one. */
export const BranchStep = ({ packageId, flow, state: { work }, onRefuse }: Props) => {
  const { i18n } = useI18n();
  const isBusy = work !== 'none';
  return (
    <PackageBranchPicker
      packageId={packageId}
      button={{ text: i18n.t('buttons.add_to_cart'), textWeight: 'semibold', loading: work === 'main' }}
      isBusy={isBusy}
      onConfirm={flow.addWithBranch}
      onRefuse={onRefuse}
    >
      <IconButton
        disabled={isBusy}
        loading={work === 'side'}
        style={styles.later}
        styleContainer={styles.laterRow}
        onPress={() => {
          haptics.buttonPress();
          flow.addWithoutBranch();
        }}
      >
        <Text text={i18n.t('texts.add_to_cart_first_and_select_branch_later')} size="sm" />
        <Icon name="arrowRight" size={12} />
      </IconButton>
    </PackageBranchPicker>
  );
};

const styles = StyleSheet.create({
  later: { alignSelf: 'center', marginTop: 14, marginBottom: 18 },
  laterRow: { gap: 4 },
});
