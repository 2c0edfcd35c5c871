import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { type ToolId, tools } from '@/base/tools';
import { haptics } from '@/elements/haptics';
import { LinearGradient } from '@/elements/LinearGradient';
import { PageLink } from '@/elements/PageLink';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { LazyToolDrawing } from './LazyToolDrawing';

type Props = { id: ToolId; onPress: (id: ToolId) => void };

export const ToolCard = ({ id, onPress }: Props) => {
  const { i18n } = useI18n();
  const { name, route } = tools[id];
  const press = () => {
    haptics.softTap();
    onPress(id);
  };
  return (
    <PageLink to={route} aria-label={i18n.t(name).replace('\n', ' ')} style={styles.card} onPress={press}>
      <LinearGradient colors={PALE_GRADIENT} style={StyleSheet.absoluteFill} />
      <Text text={i18n.t(name)} size="xs" weight="medium" numberOfLines={3} />
      <View style={styles.picture}>
        <LazyToolDrawing id={id} size={moderateScale(28)} />
      </View>
    </PageLink>
  );
};

export const PALE_GRADIENT = [colors.fillLight, colors.fillSecondary] as const;

const styles = StyleSheet.create({
  card: {
    flex: 1,
    height: moderateScale(94),
    paddingVertical: 7,
    paddingLeft: 5,
    // Small, so that long words fit on a narrow phone.
    paddingRight: 2,
    borderRadius: 8,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', right: 5, bottom: 5 },
});
