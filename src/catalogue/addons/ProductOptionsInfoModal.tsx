import { Dimensions, StyleSheet, View } from 'react-native';
import { useProductOptionInfo } from '@/api/packages/addToCartQueries';
import { ScrollView } from '@/elements/ScrollView';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { Modal } from '@/elements/windows/Modal';
import { HtmlText } from '../HtmlText';

type Props = { packageId: number; optionId: number | undefined; onClose: () => void };

/** Describes one add-on. */
export const ProductOptionsInfoModal = ({ packageId, optionId = 0, onClose }: Props) => {
  const info = useProductOptionInfo(packageId, optionId);
  return (
    <Modal visible={optionId !== 0} title={info.data?.data.attributes.name ?? ''} onRequestClose={onClose}>
      <WhenLoaded query={info} frame={(waiting) => <View style={styles.waiting}>{waiting}</View>}>
        {({ data }) => (
          <ScrollView style={styles.scroll}>
            <HtmlText text={data.attributes.description} />
          </ScrollView>
        )}
      </WhenLoaded>
    </Modal>
  );
};

const styles = StyleSheet.create({
  waiting: { height: 340 },
  scroll: {
    minHeight: 80,
    maxHeight: Math.max(160, 0.7 * Dimensions.get('window').height - 320),
    marginHorizontal: 16,
    marginBottom: 32,
  },
});
