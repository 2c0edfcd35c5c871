import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { variantColor } from '@/elements/colors/variantColor';
import { ExpandArrow } from '@/elements/ExpandArrow';
import { haptics } from '@/elements/haptics';
import { Text } from '@/elements/Text';
import { HtmlText } from '../HtmlText';
import { useProductThemeVariant } from './productTheme';

type Section = { title: string; description?: string };

type ItemProps = Section & { isExpanded: boolean; onPress: () => void };

const ProductAccordionItem = ({ title, description, isExpanded, onPress }: ItemProps) => {
  const theme = useProductThemeVariant();

  return (
    <Animated.View layout={LinearTransition.duration(220)} style={styles.item}>
      <Pressable role="button" aria-expanded={isExpanded} aria-label={title} style={styles.header} onPress={onPress}>
        <Text text={title} size="lg" weight="medium" variant={theme.textBrandVariant} style={styles.title} />
        <ExpandArrow isExpanded={isExpanded} buttonSize={18} iconSize={9} iconVariant={theme.iconVariant} />
      </Pressable>
      {isExpanded && (
        <HtmlText
          text={description}
          textPrimaryColor={variantColor('text', theme.textPrimaryVariant)}
          textSecondaryColor={variantColor('text', theme.textSecondaryVariant)}
          textLinkColor={variantColor('text', theme.textBrandVariant)}
        />
      )}
    </Animated.View>
  );
};

type Props = { data: Section[]; defaultExpandedIndexes?: number[] };

/** Sections of HTML text that open and close independently. */
export const ProductAccordion = ({ data, defaultExpandedIndexes = [] }: Props) => {
  const [expanded, setExpanded] = useState(defaultExpandedIndexes);
  const toggle = (index: number) => {
    haptics.selectionChange();
    setExpanded(expanded.includes(index) ? expanded.filter((open) => open !== index) : [...expanded, index]);
  };
  return (
    <View style={styles.list}>
      {data.map((section, index) => (
        <ProductAccordionItem
          key={index}
          {...section}
          isExpanded={expanded.includes(index)}
          onPress={() => toggle(index)}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: 9 },
  item: { overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, paddingHorizontal: 12 },
  title: { flex: 1 },
});
