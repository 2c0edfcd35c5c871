import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/elements/theme';

type Props = {
  children: ReactNode;
  /** Used on a partner's page: `color` is the colour of the lines, `isClear` removes the background. */
  color?: string;
  isClear?: boolean;
};

/** Rows in one card, with lines between them. Draws nothing if there are no rows. */
export const SectionButtons = ({ children, color, isClear = false }: Props) => {
  const rows = Children.toArray(children);
  if (rows.length === 0) return null;
  return (
    <View style={[styles.card, isClear && styles.clear]}>
      {rows.map((row, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={[styles.line, color !== undefined && { backgroundColor: color }]} />}
          {row}
        </Fragment>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { marginHorizontal: 14, borderRadius: 8, backgroundColor: colors.fillLight },
  clear: { backgroundColor: 'transparent' },
  line: { height: 1, marginHorizontal: 8, opacity: 0.05, backgroundColor: colors.borderPrimary },
});
