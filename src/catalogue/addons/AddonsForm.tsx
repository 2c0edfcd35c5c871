import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useProductOptions } from '@/api/packages/cartQueries';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { haptics } from '@/elements/haptics';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { formatNumber } from '../createNumberFormatter';
import { sheetStyles } from '../sheetStyles';
import { ProductOptionsInfoModal } from './ProductOptionsInfoModal';
import { type OptionsForm, ProductsOptionsFlatList } from './ProductsOptionsFlatList';
import type { InitialSelections, Selection } from './selection';

type Props = {
  packageId: number;
  initialSelections?: InitialSelections;
  /** Reads the list anew: add-ons were withdrawn since it was read. */
  isFresh?: boolean;
  isBusy: boolean;
  footerInset: number;
  onSubmit: (selection: Selection) => void;
};

/** A package's add-ons over the button that takes them, on a sheet. */
export const AddonsForm = ({ packageId, initialSelections, isFresh, isBusy, footerInset, onSubmit }: Props) => {
  const { i18n } = useI18n();
  const form = useRef<OptionsForm>(null);
  const [total, setTotal] = useState(0);
  const [option, setOption] = useState<number>();
  const [isInfoShown, setInfoShown] = useState(false);
  const { data, isLoading, isFetching, isError, refetch } = useProductOptions({
    params: { id: packageId },
    queryOptions: isFresh ? { staleTime: 0 } : undefined,
  });

  const price = total > 0 && i18n.t('buttons.package_with_options_calculated_price', { price: formatNumber(total) });
  const confirm = i18n.t('buttons.confirm_and_select_branch');

  if (isError && !data) return <NotLoaded onRetry={refetch} />;

  return (
    <>
      <View style={[sheetStyles.list, sheetStyles.gray]}>
        <ProductsOptionsFlatList
          ref={form}
          data={data?.data}
          isLoading={isFresh ? isFetching : isLoading}
          isDisabled={isBusy}
          packagePrice={data?.meta?.cash_discounted_price || data?.meta?.package_price}
          atLeastOneOptionShouldBeSelected={data?.meta?.addon_required ?? false}
          initialSelections={initialSelections}
          footerNavInset={footerInset}
          onTotalPriceChange={setTotal}
          onSubmit={onSubmit}
          onPress={(id) => {
            setOption(id);
            setInfoShown(true);
          }}
        />
      </View>
      <View style={[sheetStyles.footer, { paddingBottom: footerInset }]}>
        <Button
          text={price ? `${price} · ${confirm}` : confirm}
          size="lg"
          textWeight="semibold"
          disabled={isBusy}
          loading={isBusy}
          onPress={() => {
            haptics.buttonPress();
            form.current?.submit();
          }}
        />
      </View>
      <ProductOptionsInfoModal
        packageId={packageId}
        optionId={option}
        visible={isInfoShown}
        onClose={() => setInfoShown(false)}
      />
    </>
  );
};
