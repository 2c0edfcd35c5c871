import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { ExpandArrow } from '@/elements/ExpandArrow';
import { moderateScale } from '@/elements/scaling';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

export type AccordionSection = { title: string; content: ReactNode };

type ItemProps = AccordionSection & { isExpanded: boolean; onPress: () => void };

const AccordionItem = ({ title, content, isExpanded, onPress }: ItemProps) => (
  <Animated.View layout={LinearTransition.duration(220)} style={styles.card}>
    <Pressable role="button" aria-expanded={isExpanded} aria-label={title} style={styles.header} onPress={onPress}>
      <Text text={title} size="lg" weight="semibold" lineHeight={moderateScale(24.4)} style={styles.title} />
      <ExpandArrow isExpanded={isExpanded} buttonSize={20} iconSize={11} />
    </Pressable>
    {isExpanded && <View style={styles.body}>{content}</View>}
  </Animated.View>
);

/** Sections with titles, of which one at a time is open. */
export const Accordion = ({ data }: { data: AccordionSection[] }) => {
  const [expanded, setExpanded] = useState<number>();
  return (
    <View style={styles.list}>
      {data.map((section, index) => (
        <AccordionItem
          key={index}
          {...section}
          isExpanded={index === expanded}
          onPress={() => setExpanded(index === expanded ? undefined : index)}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: 8 },
  card: { borderRadius: 12, backgroundColor: colors.fillLight, ...softShadow(4, 1) },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 14, paddingHorizontal: 13 },
  title: { flex: 1 },
  body: { paddingHorizontal: 13, paddingBottom: 16 },
});
