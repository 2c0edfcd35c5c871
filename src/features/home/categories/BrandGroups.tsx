import { StyleSheet, View } from 'react-native';
import type { MenuBrandGroup } from '@/api/categories/schemas';
import { BrandImageCard } from '@/catalogue/BrandImageCard';
import { openBrand } from '@/catalogue/redirects';
import { PageLink } from '@/elements/PageLink';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/** Hospitals and clinics, one below the other. */
export const BrandGroups = ({ groups }: { groups: MenuBrandGroup[] }) => (
  <View style={styles.column}>
    {groups.flatMap((group) =>
      (group.brands ?? []).map(({ id, name, image }) => (
        <PageLink
          key={`${group.id} ${id}`}
          to="brand"
          aria-label={name}
          style={styles.brand}
          onPress={() => openBrand({ id })}
        >
          <BrandImageCard image={image} width={28} height={28} />
          <Text text={name} size="sm" style={styles.name} />
        </PageLink>
      )),
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 14 },
  brand: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 8,
    borderRadius: 8,
    backgroundColor: colors.fillPrimary,
  },
  name: { flexShrink: 1 },
});
