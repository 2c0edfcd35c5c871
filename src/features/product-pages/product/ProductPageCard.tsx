import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useProductThemeVariant } from '@/catalogue/product/productTheme';
import { CircleIcon } from '@/elements/CircleIcon';
import { Heading } from '@/elements/Heading';
import { softShadow } from '@/elements/softShadow';

/** A card on a package's page. */
export const ProductPageCard = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => {
  const { backgroundColor } = useProductThemeVariant();
  return <View style={[styles.card, { backgroundColor }, style]}>{children}</View>;
};

type TitleProps = {
  text: string;
  hasMore?: boolean;
  /** Shown at the other end of the line. */
  children?: ReactNode;
};

/** A card's title. `hasMore` adds an arrow, for a title that opens something. */
export const CardTitle = ({ text, hasMore = false, children }: TitleProps) => {
  const { textPrimaryVariant } = useProductThemeVariant();
  return (
    <View style={styles.title}>
      <Heading text={text} variant={textPrimaryVariant} style={styles.text} />
      <View style={styles.end}>
        {children}
        {hasMore && <CircleIcon name="arrowStrokeRight" buttonSize={20} iconSize={10} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { marginTop: 8, paddingVertical: 16, borderRadius: 12, ...softShadow(8, 1) },
  title: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, marginBottom: 12 },
  text: { flexShrink: 1 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
