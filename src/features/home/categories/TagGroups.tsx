import { StyleSheet, View } from 'react-native';
import type { MenuTagGroup } from '@/api/categories/schemas';
import { openTag } from '@/catalogue/redirects';
import { SearchBadge } from '@/catalogue/SearchBadge';
import { Text } from '@/elements/Text';

/** Treatments, under the headings of their groups. */
export const TagGroups = ({ groups }: { groups: MenuTagGroup[] }) => (
  <View style={styles.column}>
    {groups.map(({ id, name, category_tags }) => (
      <View key={id} style={styles.column}>
        <Text text={name} variant="brand" size="sm" weight="medium" />
        {category_tags?.map((tag) => (
          <SearchBadge key={tag.id} text={tag.name} onPress={() => openTag(tag)} />
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ column: { alignItems: 'flex-start', gap: 14 } });
