import { StyleSheet, View } from 'react-native';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { type ToolId, tools } from '@/base/tools';
import { LinearGradient } from '@/elements/LinearGradient';
import { PageLink } from '@/elements/PageLink';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { ToolDrawing } from './ToolDrawing';

type Props = { id: ToolId; onPress: (id: ToolId) => void };

type ColourProps = Props & { colors: readonly [string, string]; pictureSize: number };

const TO_CORNER = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };

/** A large tile for one of the most popular tools. */
export const ColourTile = ({ id, colors, pictureSize, onPress }: ColourProps) => {
  const { i18n } = useI18n();
  const { name, route } = tools[id];
  return (
    <PageLink to={route} aria-label={i18n.t(name)} style={styles.colour} onPress={() => onPress(id)}>
      <LinearGradient colors={colors} {...TO_CORNER} style={StyleSheet.absoluteFill} />
      <View style={styles.corner}>
        <ToolDrawing id={id} size={moderateScale(pictureSize)} />
      </View>
      <Text text={i18n.t(name)} variant="light" size="lg" weight="semibold" style={styles.colourName} />
    </PageLink>
  );
};

export const PlainTile = ({ id, onPress }: Props) => {
  const { i18n } = useI18n();
  const { name, route } = tools[id];
  return (
    <PageLink to={route} aria-label={i18n.t(name).replace('\n', ' ')} style={styles.plain} onPress={() => onPress(id)}>
      <Text text={i18n.t(name)} weight="semibold" style={styles.plainName} />
      <ToolDrawing id={id} size={moderateScale(51)} />
    </PageLink>
  );
};

const styles = StyleSheet.create({
  colour: { flex: 1, borderRadius: 8, overflow: 'hidden' },
  colourName: { paddingTop: 16, paddingHorizontal: 14 },
  corner: { position: 'absolute', right: 10, bottom: 10 },
  plain: {
    width: (DEVICE_WIDTH - 2 * 16 - 14) / 2,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: DEVICE_HEIGHT / 9.5,
    paddingLeft: 16,
    paddingRight: 10,
    borderRadius: 8,
    backgroundColor: colors.fillLight,
  },
  plainName: { flex: 1 },
});
