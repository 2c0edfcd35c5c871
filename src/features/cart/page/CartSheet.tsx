import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setLineDetails } from '@/api/cart/addToCart';
import type { CartProductsDataSchema } from '@/api/cart/schemas';
import { apiClient } from '@/api/client/apiClient';
import type { PaymentMode } from '@/api/orders/orderState';
import { useRemovedProductOptions } from '@/api/packages/cartQueries';
import { askerOf } from '@/api/session/asker';
import { getUserLocation } from '@/api/session/geolocation';
import { useI18n } from '@/app/texts/useI18n';
import { AddonsForm } from '@/catalogue/addons/AddonsForm';
import type { Selection } from '@/catalogue/addons/selection';
import { sheetStyles } from '@/catalogue/sheetStyles';
import { haptics } from '@/elements/haptics';
import { Modal } from '@/elements/Modal';
import { useOneAtATime } from '@/elements/useOneAtATime';
import '@/catalogue/addons/texts';
import '@/catalogue/cart/texts';
import '../texts';
import { BranchChoice } from './BranchChoice';
import type { CartDialog } from './CartDialog';
import { isSameSelection } from './isSameSelection';
import { RemovedAddons } from './RemovedAddons';

const TITLES = {
  branch: 'buttons.please_select_branch',
  branches: 'texts.select_branch_for_all_packages',
  addons: 'texts.additional_services',
  removed: 'texts.removed_product_options_title',
} as const;

type Props = {
  cartId: string;
  isOpen: boolean;
  dialog: CartDialog;
  /** Those that can't be paid yet, in the cart's order. */
  withoutBranch: CartProductsDataSchema[];
  onShow: (dialog: CartDialog) => void;
  onClose: () => void;
  readCart: () => Promise<unknown>;
  /** The payment that these questions have held up goes on, if one has. */
  onContinue: (mode?: PaymentMode) => void;
};

/** The questions that a cart may have to ask. */
export const CartSheet = ({ cartId, isOpen, dialog, withoutBranch, onShow, onClose, readCart, onContinue }: Props) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const { run, isBusy } = useOneAtATime();
  const [shakes, setShakes] = useState(0);
  const isRemovedShown = isOpen && dialog.step === 'removed';
  const asker = { ...askerOf(), user_location: getUserLocation() };
  const removed = useRemovedProductOptions({
    params: { cart_url: cartId },
    queries: asker,
    queryOptions: { enabled: isRemovedShown, staleTime: 0 },
  });

  /** Packages that have left the cart with their add-ons: their notices are read now. */
  const acknowledge = async () => {
    const gone = removed.data?.data.filter(({ attributes }) => !attributes.reselect_required) ?? [];
    const deletions = await Promise.allSettled(
      gone.map(({ id }) =>
        apiClient.delete('/api/v3/carts/:cart_url/removed_package_addons/:package_id', undefined, {
          params: { cart_url: cartId, package_id: Number(id) },
          queries: asker,
        }),
      ),
    );
    await readCart();
    onClose();
    if (gone.length > 0 && deletions.every(({ status }) => status === 'fulfilled')) onContinue();
  };

  const close = () => {
    if (dialog.step === 'removed') run(acknowledge);
    else if (!isBusy) onClose();
  };

  const storeBranch = (packageId: number, branchId: number) =>
    run(async () => {
      const isUnchanged = dialog.step === 'branch' && dialog.branchId === branchId;
      if (!isUnchanged) {
        await setLineDetails(cartId, { packageId, branchId });
        haptics.success();
        await readCart();
      }
      const isLast = dialog.step === 'branch' || withoutBranch.length === 1;
      if (isLast) onClose();
      if (isLast && dialog.step === 'branches') onContinue(dialog.mode);
    });

  const storeAddons = (selection: Selection) =>
    run(async () => {
      if (dialog.step !== 'addons') return;
      const { packageId, isForced } = dialog;
      if (isForced || !isSameSelection(selection, dialog.selection)) {
        await setLineDetails(cartId, { packageId, selected_package_addon_ids: selection });
        haptics.success();
        await readCart();
      }
      onClose();
      if (isForced) onContinue();
    });

  const common = { isBusy, footerInset: Math.max(bottom, 12), onRefuse: () => setShakes(shakes + 1) };

  const content = () => {
    const [line] = withoutBranch;
    switch (dialog.step) {
      case 'branch':
        return (
          <BranchChoice
            key={dialog.packageId}
            {...common}
            packageId={dialog.packageId}
            branchId={dialog.branchId}
            confirmText={i18n.t('buttons.select')}
            onConfirm={(branch) => storeBranch(dialog.packageId, branch)}
          />
        );
      case 'branches':
        return (
          line && (
            <BranchChoice
              key={line.id}
              {...common}
              packageId={Number(line.id)}
              line={line}
              confirmText={i18n.t('buttons.next_step')}
              onConfirm={(branch) => storeBranch(Number(line.id), branch)}
            />
          )
        );
      case 'addons':
        return (
          <AddonsForm
            key={dialog.packageId}
            {...common}
            packageId={dialog.packageId}
            initialSelections={[dialog.selection]}
            isFresh
            onSubmit={storeAddons}
          />
        );
      case 'removed':
        return (
          <RemovedAddons
            data={removed.data?.data}
            isLoading={removed.isLoading}
            onAdjust={({ id, attributes }) =>
              onShow({
                step: 'addons',
                packageId: Number(id),
                selection: attributes.selected_package_addon_ids,
                isForced: true,
              })
            }
          />
        );
    }
  };

  return (
    <Modal
      visible={isOpen}
      title={i18n.t(TITLES[dialog.step])}
      titleNumberOfLines={dialog.step === 'removed' ? 4 : 1}
      description={
        dialog.step === 'addons' || dialog.step === 'removed' ? i18n.t('texts.main_service_and_addons') : undefined
      }
      titleShakeKey={shakes}
      onRequestClose={close}
    >
      <View style={[sheetStyles.body, sheetStyles.gray]}>{isOpen && content()}</View>
    </Modal>
  );
};
