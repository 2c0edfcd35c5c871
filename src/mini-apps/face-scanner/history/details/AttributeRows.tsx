/*
 * Turns a map of scored attributes into rows, best score first, each with a name, a badge, a bar
 * and an optional description. The score decides both the order and the colours. Attributes
 * without a value are dropped before sorting, so the rows can rely on a score.
 */
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { AttributeScore, SkinAttribute } from '../../api/types';
import { ATTRIBUTE_NAMES, getScoreBgColor, getScoreColor } from '../../features/scores';

type Attributes = { [Name in string]?: AttributeScore };

/** The highest score first. Equal scores keep their order. */
const sorted = (attributes: Attributes) =>
  Object.entries(attributes)
    .flatMap(([key, attribute]) => (attribute ? [{ key, ...attribute }] : []))
    .sort((one, other) => other.score - one.score);

/**
 * Narrows the key, so that `t` gets a known text key. An attribute that has no entry in
 * `ATTRIBUTE_NAMES` is still listed, under its raw key.
 */
const isNamed = (key: string): key is SkinAttribute => key in ATTRIBUTE_NAMES;

export const AttributeRows = ({ attributes }: { attributes: Attributes }) => {
  const { t } = useI18n('face_skin_scanner');
  // The index is the position after sorting, so the top row is the one without a dividing line.
  // The bar's width is kept within 0 and 100: a score of 120 fills the track and -5 leaves it
  // empty, while the badge still shows the number itself.
  return sorted(attributes).map(({ key, score, label, description }, index) => {
    const color = getScoreColor(score);
    return (
      <View key={key} style={[styles.row, index > 0 && styles.line]}>
        <View style={styles.head}>
          <View style={styles.names}>
            <Text text={isNamed(key) ? t(ATTRIBUTE_NAMES[key]) : key} weight="semibold" />
            {label && <Text text={label} size="sm" variant="secondary" />}
          </View>
          <View style={[styles.badge, { backgroundColor: getScoreBgColor(score) }]}>
            <Text text={String(score)} weight="bold" style={{ color }} />
          </View>
        </View>
        <View style={styles.track}>
          <View style={[styles.bar, { width: `${Math.min(100, Math.max(0, score))}%`, backgroundColor: color }]} />
        </View>
        {description && <Text text={description} size="sm" variant="secondary" />}
      </View>
    );
  });
};

const styles = StyleSheet.create({
  row: { gap: 8 },
  line: { paddingTop: 14, borderTopWidth: 1, borderTopColor: colors.faceSkinScannerCardBorder },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1 },
  badge: { minWidth: 44, alignItems: 'center', paddingHorizontal: 8, paddingVertical: 4, borderRadius: 10 },
  track: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: colors.faceSkinScannerCardBackgroundDark },
  bar: { height: '100%', borderRadius: 3 },
});
