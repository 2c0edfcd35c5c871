import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useProductOptions } from '@/api/packages/cartQueries';
import { useI18n } from '@/app/texts/useI18n';
import { Button } from '@/elements/Button';
import { haptics } from '@/elements/haptics';
import { ProductOptionsInfoModal } from '../addons/ProductOptionsInfoModal';
import { type OptionsForm, ProductsOptionsFlatList } from '../addons/ProductsOptionsFlatList';
import { formatNumber } from '../createNumberFormatter';
import type { CartFlow, CartFlowState } from './createCartFlow';
import { sheetStyles } from './sheetStyles';
import './texts';

type Props = { packageId: number; flow: CartFlow; state: CartFlowState; footerInset: number };

export const OptionsStep = ({ packageId, flow, state: { work }, footerInset }: Props) => {
  const { i18n } = useI18n();
  const form = useRef<OptionsForm>(null);
  const [total, setTotal] = useState(0);
  const [option, setOption] = useState<number>();
  const [isInfoShown, setInfoShown] = useState(false);
  const { data, isLoading } = useProductOptions({ params: { id: packageId } });

  const price = total > 0 && i18n.t('buttons.package_with_options_calculated_price', { price: formatNumber(total) });
  const confirm = i18n.t('buttons.confirm_and_select_branch');

  return (
    <>
      <View style={[sheetStyles.list, sheetStyles.gray]}>
        <ProductsOptionsFlatList
          ref={form}
          data={data?.data}
          isLoading={isLoading}
          isDisabled={work !== 'none'}
          packagePrice={data?.meta.cash_discounted_price || data?.meta.package_price}
          atLeastOneOptionShouldBeSelected={data?.meta.addon_required ?? false}
          footerNavInset={footerInset}
          onTotalPriceChange={setTotal}
          onSubmit={flow.confirmOptions}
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
          textSize="lg"
          textWeight="semibold"
          disabled={work !== 'none'}
          loading={work === 'main'}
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
