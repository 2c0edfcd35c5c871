import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { ProductAccordion } from '@/catalogue/product/ProductAccordion';
import { ItemCard } from './ItemCard';

export const OrderItemPackageDetails = ({
  details,
}: {
  details: { title: string; description?: string }[] | undefined;
}) => {
  const { i18n } = useI18n();
  if (!details?.length) return null;
  return (
    <ItemCard title={i18n.t('texts.package_details')}>
      {/* The accordion's rows have a padding of 12 already. */}
      <View style={{ marginHorizontal: -12 }}>
        <ProductAccordion data={details} />
      </View>
    </ItemCard>
  );
};
