import { useState } from 'react';
import { Dimensions, Pressable, StyleSheet, View } from 'react-native';
import { useProductPreviews } from '@/api/packages/useProduct';
import { useI18n } from '@/base/texts/useI18n';
import { useProductThemeVariant } from '@/catalogue/product/productTheme';
import { Bullet } from '@/elements/Bullet';
import { haptics } from '@/elements/haptics';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { Modal } from '@/elements/windows/Modal';
import { CardTitle, ProductPageCard } from './ProductPageCard';

const VISIBLE_HEIGHT = 3 * moderateScale(18.2);

type ModalProps = { packageId: number; visible: boolean; onClose: () => void };

/** Loads the whole list each time it opens. */
const GlancePreviewModal = ({ packageId, visible, onClose }: ModalProps) => {
  const { i18n } = useI18n();
  const previews = useProductPreviews(packageId, visible);
  return (
    <Modal visible={visible} title={i18n.t('texts.at_a_glance')} onRequestClose={onClose}>
      <WhenLoaded
        query={previews}
        frame={(waiting) => <View style={previews.isError ? styles.failed : styles.loading}>{waiting}</View>}
      >
        {({ data = [] }) => (
          <ScrollView nestedScrollEnabled style={styles.sheet} contentContainerStyle={styles.lines}>
            {data.map(({ id, attributes }) => (
              <View key={id} style={styles.row}>
                <Bullet text={attributes.description} size="sm" variant="secondary" />
              </View>
            ))}
          </ScrollView>
        )}
      </WhenLoaded>
    </Modal>
  );
};

type Props = { data: { id: number; description: string }[]; packageId: number };

/** The package in three lines. A press opens the whole list in a window. */
export const GlancePreview = ({ data, packageId }: Props) => {
  const { i18n } = useI18n();
  const { textSecondaryVariant } = useProductThemeVariant();
  const [height, setHeight] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const hasMore = height > VISIBLE_HEIGHT + 1;

  const press = () => {
    haptics.softTap();
    setOpen(true);
  };

  return (
    <ProductPageCard style={styles.card}>
      <Pressable role={hasMore ? 'button' : undefined} disabled={!hasMore} onPress={press}>
        <CardTitle text={i18n.t('texts.at_a_glance')} hasMore={hasMore} />
      </Pressable>
      <View style={styles.window}>
        <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          {data.map(({ id, description }) => (
            <Bullet key={id} text={description} size="sm" variant={textSecondaryVariant} />
          ))}
        </View>
      </View>
      {hasMore && <GlancePreviewModal packageId={packageId} visible={isOpen} onClose={() => setOpen(false)} />}
    </ProductPageCard>
  );
};

const styles = StyleSheet.create({
  card: { paddingHorizontal: 12 },
  window: { maxHeight: VISIBLE_HEIGHT, overflow: 'hidden' },
  sheet: { maxHeight: 0.55 * Dimensions.get('window').height },
  lines: { paddingTop: 8 },
  row: { marginBottom: 20, paddingHorizontal: 16 },
  loading: { height: 200 },
  failed: { height: 340 },
});
