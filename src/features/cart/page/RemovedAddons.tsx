import { StyleSheet, View } from 'react-native';
import type { RemovedProductOptionsResponseSchema } from '@/api/packages/addonSchemas';
import { useI18n } from '@/base/texts/useI18n';
import { ProductImageCard } from '@/catalogue/ProductImageCard';
import { Bullet } from '@/elements/Bullet';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { ScrollView } from '@/elements/ScrollView';
import { whiteCard } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type RemovedAddon = NonNullable<RemovedProductOptionsResponseSchema['data']>[number];

type Props = { data: RemovedAddon[]; onAdjust: (item: RemovedAddon) => void };

/** Lists the packages that lost add-ons, with a button to choose others where that is possible. */
export const RemovedAddons = ({ data, onAdjust }: Props) => {
  const { i18n } = useI18n();
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {data.map((item) => {
        const { title, image, removed_package_addon_names: names = [], reselect_required } = item.attributes;
        return (
          <View key={item.id} style={styles.card}>
            <View style={styles.row}>
              <ProductImageCard image={image} width={40} height={40} radius={0} />
              <View style={styles.texts}>
                <Text text={title} weight="medium" />
                {names.map((name) => (
                  <Bullet key={name} text={name} size="sm" variant="attention" style={styles.struck} />
                ))}
              </View>
            </View>
            {reselect_required ? (
              <Button text={i18n.t('buttons.adjust_addons')} onPress={() => onAdjust(item)} />
            ) : (
              <View style={styles.notice}>
                <Icon name="attention" size={16} color={colors.textAttention} />
                <Text text={i18n.t('texts.no_addons_available')} size="sm" variant="attention" style={styles.texts} />
              </View>
            )}
          </View>
        );
      })}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  list: { gap: 12, padding: 12 },
  card: { gap: 12, padding: 14, ...whiteCard },
  row: { flexDirection: 'row', gap: 10 },
  texts: { flex: 1 },
  struck: { textDecorationLine: 'line-through' },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
