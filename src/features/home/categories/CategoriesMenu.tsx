import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MenuEntry } from '@/api/categories/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { ScrollView } from '@/elements/ScrollView';
import { Accordion, type AccordionSection } from './Accordion';
import { BrandGroups } from './BrandGroups';
import { SideMenu } from './SideMenu';
import { TagGroups } from './TagGroups';

const sectionsOf = (entry: MenuEntry): AccordionSection[] =>
  entry.type === 'brands_tab'
    ? (entry.attributes.brand_groups ?? []).map(({ name, sub_category_groups }) => ({
        title: name,
        content: <BrandGroups groups={sub_category_groups ?? []} />,
      }))
    : (entry.attributes.shopping_page?.category_groups ?? []).map(({ name, sub_category_groups }) => ({
        title: name,
        content: <TagGroups groups={sub_category_groups ?? []} />,
      }));

/** The shop's categories on the left, and the content of the chosen one beside them. */
export const CategoriesMenu = ({ entries }: { entries: MenuEntry[] }) => {
  const { i18n } = useI18n();
  const [selectedId, setSelectedId] = useState<string>();
  const selected = entries.find(({ id }) => id === selectedId) ?? entries[0];
  if (!selected) return <NoContentPlaceholder />;

  const sections = sectionsOf(selected);
  const nameOf = (entry: MenuEntry) =>
    (entry.type === 'shopping_pages' && entry.attributes.shopping_page?.name) ||
    i18n.t('texts.all_hospitals_and_clinics');

  return (
    <View style={styles.panes}>
      <SideMenu
        entries={entries.map((entry) => ({ id: entry.id, name: nameOf(entry) }))}
        selectedId={selected.id}
        onSelect={setSelectedId}
      />
      <ScrollView
        // A new category starts at the top, with all sections closed.
        key={selected.id}
        showsVerticalScrollIndicator={false}
        style={styles.pane}
        contentContainerStyle={styles.content}
      >
        {sections.length > 0 ? <Accordion data={sections} /> : <NoContentPlaceholder />}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  panes: { flex: 1, flexDirection: 'row', paddingLeft: 8 },
  pane: { flex: 1, marginLeft: -10 },
  content: { paddingTop: 2, paddingLeft: 8, paddingRight: 12, paddingBottom: 84 },
});
