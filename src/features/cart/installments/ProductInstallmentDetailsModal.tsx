import { StyleSheet, View } from 'react-native';
import { useInstallmentsPackages } from '@/api/installments/useInstallments';
import { useI18n } from '@/base/texts/useI18n';
import { Price } from '@/catalogue/Price';
import { ProductImageCard } from '@/catalogue/ProductImageCard';
import { sheetStyles } from '@/catalogue/sheetStyles';
import { Loader } from '@/elements/Loader';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { Modal } from '@/elements/windows/Modal';

const PackagePlans = () => {
  const { i18n } = useI18n();
  const { data, isLoading, isLoadingError, refetch } = useInstallmentsPackages();
  const packages = data?.data ?? [];
  const padding = useBottomPadding();

  const monthsOf = (steps: number[] | undefined) => {
    const [only, ...others] = steps ?? [];
    if (!steps || only === undefined) return i18n.t('texts.no_limit');
    if (others.length === 0) return `${only} ${i18n.t('texts.months')} ${i18n.t('texts.only')}`;
    return steps.map((month) => `${month} ${i18n.t('texts.months')}`).join(', ');
  };

  return (
    <ScrollView style={[sheetStyles.body, sheetStyles.gray]} contentContainerStyle={[styles.list, padding]}>
      {isLoading && <Loader />}
      {isLoadingError && <NotLoaded onRetry={refetch} />}
      {data && packages.length === 0 && <NoContentPlaceholder useChatWithAdmin />}
      {packages.map(({ id, attributes: { title = '', image, price, steps } }) => (
        <View key={id} style={styles.card}>
          <View style={styles.row}>
            <Text text={title} size="lg" weight="semibold" numberOfLines={3} style={styles.title} />
            <ProductImageCard image={image} width={50} height={50} radius={0} />
          </View>
          <View style={styles.row}>
            {price !== 0 && <Price price={price} priceSize="lg" textWeight="bold" />}
            <Text text={monthsOf(steps)} weight="bold" variant="brand" textAlign="right" style={styles.title} />
          </View>
        </View>
      ))}
    </ScrollView>
  );
};

/** Over how many months each package in the cart can be paid. Refetched each time it opens. */
export const ProductInstallmentDetailsModal = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => {
  const { i18n } = useI18n();
  return (
    <Modal fillsBottom visible={visible} title={i18n.t('texts.product_installment_details')} onRequestClose={onClose}>
      <PackagePlans />
    </Modal>
  );
};

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 12, paddingVertical: 16 },
  card: { gap: 10, padding: 14, borderRadius: 12, backgroundColor: colors.fillLight },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  title: { flex: 1 },
});
