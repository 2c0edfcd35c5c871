import { Dimensions, StyleSheet, View } from 'react-native';
import { useProductOptionInfo } from '@/api/packages/cartQueries';
import { AbsoluteLoader } from '@/elements/AbsoluteLoader';
import { Modal } from '@/elements/Modal';
import { ScrollView } from '@/elements/ScrollView';
import { HtmlText } from '../HtmlText';

type Props = { packageId: number; optionId: number | undefined; onClose: () => void };

/** What an add-on is. */
export const ProductOptionsInfoModal = ({ packageId, optionId = 0, onClose }: Props) => {
  const { data, isLoading } = useProductOptionInfo(packageId, optionId);
  const { name, description } = data?.data.attributes ?? { name: '', description: '' };
  return (
    <Modal visible={optionId !== 0} title={name} onRequestClose={onClose}>
      <View style={styles.body}>
        <ScrollView style={styles.scroll}>
          <HtmlText text={description} />
        </ScrollView>
        {isLoading && <AbsoluteLoader style={styles.loader} />}
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  body: { minHeight: 80, paddingHorizontal: 16, paddingBottom: 32 },
  scroll: { maxHeight: Math.max(160, 0.7 * Dimensions.get('window').height - 320) },
  loader: { bottom: 50 },
});
