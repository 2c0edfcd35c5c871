import { useState } from 'react';
import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { AddonsForm } from '@/catalogue/addons/AddonsForm';
import { sheetStyles } from '@/catalogue/sheetStyles';
import { Modal } from '@/elements/windows/Modal';
import { AddedMark } from './AddedMark';
import { BranchStep } from './BranchStep';
import type { CartFlow, CartFlowState } from './createCartFlow';
import { RelatedStep } from './RelatedStep';

const HEADERS = {
  configuration: { title: 'texts.additional_services', description: 'texts.main_service_and_addons' },
  branch: { title: 'buttons.please_select_branch', description: 'texts.add_to_cart_first_and_select_branch_later' },
  products: { title: 'texts.added', description: 'texts.want_to_buy_more' },
} as const;

const GRAY_SHEET = {
  closeIconVariant: 'light',
  modalControls: { modalOptionsContainerStyle: sheetStyles.gray },
} as const;

type Props = { packageId: number; flow: CartFlow; state: CartFlowState; onPressSimilarProduct: () => void };

/** The sheet that asks for add-ons and a branch, and then offers related packages. */
export const ProductCartModal = ({ packageId, flow, state, onPressSimilarProduct }: Props) => {
  const { i18n } = useI18n();
  const [shakes, setShakes] = useState(0);
  const { step, isOpen } = state;
  const header = HEADERS[step];
  const common = { packageId, flow, state };

  return (
    <Modal
      fillsBottom
      visible={isOpen}
      title={i18n.t(header.title)}
      description={i18n.t(header.description)}
      titleIcon={step === 'products' ? <AddedMark /> : undefined}
      titleShakeKey={shakes}
      hasIntro={step === 'products'}
      onRequestClose={flow.close}
      {...(step === 'configuration' && GRAY_SHEET)}
    >
      <View style={sheetStyles.body}>
        {step === 'configuration' && (
          <AddonsForm packageId={packageId} isBusy={state.work !== 'none'} onSubmit={flow.confirmOptions} />
        )}
        {step === 'branch' && <BranchStep {...common} onRefuse={() => setShakes(shakes + 1)} />}
        {step === 'products' && <RelatedStep {...common} onPressSimilarProduct={onPressSimilarProduct} />}
      </View>
    </Modal>
  );
};
