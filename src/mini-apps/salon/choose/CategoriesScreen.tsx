/*
 * Shows the salon categories as tiles and opens the list of services for the one pressed. The
 * tiles come from `CATEGORIES`, and the category's key does all the work: it selects the icon and
 * the translated name, goes into the event, and becomes the route param for the next page. The
 * page holds no state of its own.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { AssistantFace } from '@/entries/drawings/AssistantFace';
import { CATEGORIES, type SalonCategory } from '../catalogue';
import type { SalonParams } from '../params';
import { SalonPage } from '../SalonPage';
import { aboutCategory, trackTavoroSalonsEvent } from '../salonEvents';

/** The first page: asks for the kind of service. */
export const CategoriesScreen = ({ navigation }: NativeStackScreenProps<SalonParams, 'salon-seekers'>) => {
  const { t } = useI18n('salon');
  // This page has no `SalonFooter` to keep content off the bottom edge, so the scrolling content
  // gets the padding itself.
  const padding = useBottomPadding();
  // Sent on mount, not on later renders.
  useEffect(() => trackTavoroSalonsEvent('home_view'), []);

  // Logs the category before leaving the page, then passes on only its key; the next page looks up
  // the services with `servicesOf`.
  const press = (category: SalonCategory) => {
    trackTavoroSalonsEvent('home_category_clicked', aboutCategory(category));
    navigation.navigate('salon-service-selection', { category });
  };

  // No title is given, so the header shows the circled back button. `Object.keys` returns plain
  // strings, hence the cast. The icons are hidden from screen readers, which then read just the
  // category's name.
  return (
    <SalonPage name="salon_seekers">
      <ScrollView contentContainerStyle={[styles.content, padding]}>
        <AssistantFace size={moderateScale(80)} />
        <View role="heading">
          <Text text={t('title_line_1')} size="xxxl" weight="bold" textAlign="center" />
          <Text text={t('title_line_2')} size="xxxl" weight="bold" textAlign="center" />
        </View>
        <Text text={t('subtitle')} size="lg" variant="secondary" textAlign="center" />
        <View style={styles.grid}>
          {(Object.keys(CATEGORIES) as SalonCategory[]).map((category) => (
            <Pressable key={category} role="button" style={styles.tile} onPress={() => press(category)}>
              <Text text={CATEGORIES[category].icon} size="xxxl" aria-hidden />
              <Text text={t(`categories.${category}`)} weight="semibold" textAlign="center" />
            </Pressable>
          ))}
        </View>
        <Text text={t('process_steps')} size="sm" variant="secondary" textAlign="center" />
      </ScrollView>
    </SalonPage>
  );
};

/**
 * Two tiles of 47% leave room for the gap: in a grid 350 wide they take 329, plus 12 makes 341. At
 * 50% the gap would push the second tile to the next row.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, padding: 20 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12, marginVertical: 8 },
  tile: {
    width: '47%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: colors.fillLight,
    ...softShadow(16),
  },
});
