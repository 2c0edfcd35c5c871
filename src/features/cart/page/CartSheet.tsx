import { useState } from 'react';
import { View } from 'react-native';
import { type AddRequest, setLineDetails } from '@/api/cart/addToCart';
import type { PaymentMode } from '@/api/orders/paymentModes';
import { useI18n } from '@/base/texts/useI18n';
import { AddonsForm } from '@/catalogue/addons/AddonsForm';
import type { Selection } from '@/catalogue/addons/selection';
import { PackageBranchPicker } from '@/catalogue/cart/PackageBranchPicker';
import { sheetStyles } from '@/catalogue/sheetStyles';
import { haptics } from '@/elements/haptics';
import type { useOneAtATime } from '@/elements/useOneAtATime';
import { useShowError } from '@/elements/useShowError';
import { useVisit } from '@/elements/visit/VisitProvider';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { Modal } from '@/elements/windows/Modal';
import type { CartDialog } from './CartDialog';
import { isSameSelection } from './isSameSelection';
import { LineHeader } from './LineHeader';
import { type Cart, linesWithoutBranch } from './linesToPay';
import { RemovedAddons } from './RemovedAddons';
import { useRemovedAddons } from './useRemovedAddons';

const TITLES = {
  branch: 'buttons.please_select_branch',
  branches: 'texts.select_branch_for_all_packages',
  addons: 'texts.additional_services',
  removed: 'texts.removed_product_options_title',
} as const;

type Props = {
  cartId: string;
  cart: Cart | undefined;
  visible: boolean;
  dialog: CartDialog;
  /** Runs one answer at a time. The page owns it, as an answer may still be saved after the sheet was closed. */
  work: ReturnType<typeof useOneAtATime>;
  onShow: (dialog: CartDialog) => void;
  onClose: () => void;
  /** Refetches the cart. `undefined` as long as add-ons have to be chosen again. */
  readCart: () => Promise<Cart | undefined>;
  /** Continues the interrupted payment. There is no `sum` after a change of add-ons: the new total applies. */
  onContinue: (mode: PaymentMode, cart: Cart, sum?: number) => void;
};

const Questions = ({
  cartId,
  cart: shownCart,
  visible,
  dialog,
  work: { run, isBusy },
  onShow,
  onClose,
  readCart,
  onContinue,
}: Props) => {
  const { i18n } = useI18n();
  const [shakes, setShakes] = useState(0);
  const nextWithoutBranch = shownCart && linesWithoutBranch(shownCart)[0];
  /** Ends when the sheet is closed: then no payment may follow. */
  const visit = useVisit();
  const showError = useShowError();
  const removed = useRemovedAddons(cartId, visible && dialog.step === 'removed');

  /** Deletes the notices, and continues the payment if nothing else blocks it. */
  const acknowledge = async (mode: PaymentMode | undefined) => {
    if (!removed.hasNotices) return;
    await removed.dropNotices();
    const cart = await readCart();
    if (mode && cart) onContinue(mode, cart);
  };

  const close = () => {
    onClose();
    if (dialog.step === 'removed') run(() => acknowledge(dialog.mode));
  };

  /** Refetches the cart after a failure, too: perhaps only the answer was lost. */
  const store = async (request: AddRequest) => {
    const isStored = await setLineDetails(cartId, request).then(
      () => true,
      (error) => {
        haptics.error();
        showError(error);
        return false;
      },
    );
    if (isStored) haptics.success();
    return { isStored, cart: await readCart() };
  };

  const storeBranch = (packageId: number, branchId: number) =>
    run(async () => {
      if (dialog.step === 'branch' && dialog.branchId === branchId) return onClose();
      const { isStored, cart } = await store({ packageId, branchId });
      visit.throwIfEnded();
      if (dialog.step === 'branch' && isStored) onClose();
      if (dialog.step === 'branches' && cart && linesWithoutBranch(cart).length === 0) {
        onClose();
        onContinue(dialog.mode, cart, dialog.sum);
      }
    });

  const storeAddons = (selection: Selection) =>
    run(async () => {
      if (dialog.step !== 'addons') return;
      const { packageId, isForced, mode } = dialog;
      if (!isForced && isSameSelection(selection, dialog.selection)) return onClose();
      const { isStored, cart } = await store({ packageId, selected_package_addon_ids: selection });
      if (!isStored) return;
      visit.throwIfEnded();
      onClose();
      if (mode && cart) onContinue(mode, cart);
    });

  const common = { isBusy, onRefuse: () => setShakes(shakes + 1) };

  const content = () => {
    switch (dialog.step) {
      case 'branch':
        return (
          <PackageBranchPicker
            key={dialog.packageId}
            {...common}
            packageId={dialog.packageId}
            branchId={dialog.branchId}
            button={{ text: i18n.t('buttons.select') }}
            onConfirm={(branch) => storeBranch(dialog.packageId, branch)}
          />
        );
      case 'branches':
        return (
          nextWithoutBranch && (
            <PackageBranchPicker
              key={nextWithoutBranch.id}
              {...common}
              packageId={Number(nextWithoutBranch.id)}
              header={<LineHeader line={nextWithoutBranch} />}
              button={{ text: i18n.t('buttons.next_step') }}
              onConfirm={(branch) => storeBranch(Number(nextWithoutBranch.id), branch)}
            />
          )
        );
      case 'addons':
        return (
          <AddonsForm
            key={dialog.packageId}
            {...common}
            packageId={dialog.packageId}
            initialSelections={dialog.selection}
            isFresh={dialog.isForced}
            onSubmit={storeAddons}
          />
        );
      case 'removed':
        return (
          <WhenLoaded query={removed.query}>
            {(data) => (
              <RemovedAddons
                data={data}
                onAdjust={({ id, attributes }) =>
                  onShow({
                    step: 'addons',
                    packageId: Number(id),
                    selection: attributes.selected_package_addon_ids,
                    isForced: true,
                    mode: dialog.mode,
                  })
                }
              />
            )}
          </WhenLoaded>
        );
    }
  };

  return (
    <Modal
      fillsBottom
      visible={visible}
      title={i18n.t(TITLES[dialog.step])}
      titleNumberOfLines={dialog.step === 'removed' ? 4 : undefined}
      description={
        dialog.step === 'addons' || dialog.step === 'removed' ? i18n.t('texts.main_service_and_addons') : undefined
      }
      titleShakeKey={shakes}
      onRequestClose={close}
    >
      <View style={[sheetStyles.body, sheetStyles.gray]}>{content()}</View>
    </Modal>
  );
};

/** The sheet in which the cart asks for branches and add-ons. */
export const CartSheet = withWindowVisit(Questions);
