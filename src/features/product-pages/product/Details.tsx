import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { ProductAccordion } from '@/catalogue/product/ProductAccordion';
import { cleanDescription } from './cleanDescription';
import { CardTitle, ProductPageCard } from './ProductPageCard';

type Props = { details: { title: string; description?: string }[] };

/** Everything about the package, by topic. */
export const Details = ({ details }: Props) => {
  const { i18n } = useI18n();
  const clean = details.map(({ title, description = '' }) => ({ title, description: cleanDescription(description) }));
  return (
    <ProductPageCard style={{ paddingTop: 18 }}>
      <View style={{ paddingHorizontal: 12, paddingBottom: 4 }}>
        <CardTitle text={i18n.t('texts.details')} />
      </View>
      <ProductAccordion data={clean} defaultExpandedIndexes={[0]} />
    </ProductPageCard>
  );
};
