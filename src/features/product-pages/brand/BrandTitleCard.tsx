import { Pressable, StyleSheet, View } from 'react-native';
import { openRoute } from '@/base/routes/navigation';
import { BrandImageCard } from '@/catalogue/BrandImageCard';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import type { Brand } from './useBrand';

/** The brand's name and logo. A press opens its full description. */
export const BrandTitleCard = ({ brand, color }: { brand: Brand; color?: string }) => {
  const { name, description, logo } = brand.attributes;
  const tint = color ? { color } : undefined;
  return (
    <Pressable
      role="link"
      aria-label={name}
      style={styles.row}
      onPress={() => openRoute('brand', { screen: 'about', params: { id: brand.id } })}
    >
      <View style={styles.column}>
        <Heading text={name} numberOfLines={1} style={tint} />
        {Boolean(description) && (
          <View style={styles.about}>
            <Text
              text={description}
              size="xs"
              variant="secondary"
              numberOfLines={1}
              style={[styles.description, tint]}
            />
            <Icon name="arrowRight" size={15} variant="secondary" color={color} />
          </View>
        )}
      </View>
      <BrandImageCard image={logo} width={50} height={50} radius={8} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 13, minHeight: 56, marginHorizontal: 16, marginBottom: 14 },
  column: { flex: 1, gap: 4 },
  about: { flexDirection: 'row', alignItems: 'center', gap: 11 },
  description: { flexShrink: 1 },
});
