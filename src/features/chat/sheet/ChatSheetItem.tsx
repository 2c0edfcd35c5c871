import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/elements/Icon';
import type { IconName } from '@/elements/iconNames';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useCloseSheetThen } from '@/elements/windows/BottomSheet';

type Props = {
  title: string;
  subtitle?: string;
  picture?: ReactNode;
  icon?: IconName;
  isDangerous?: boolean;
  onPress: () => unknown;
};

/** An action on a sheet of the chat. The sheet closes before the action begins. */
export const ChatSheetItem = ({ title, subtitle, picture, icon, isDangerous = false, onPress }: Props) => {
  const closeThen = useCloseSheetThen();
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      onPress={() => closeThen(onPress)}
    >
      {picture && <View style={styles.picture}>{picture}</View>}
      {icon && <Icon name={icon} variant={isDangerous ? 'error' : 'primary'} />}
      <View style={styles.texts}>
        <Text text={title} size="sm" weight="semibold" variant={isDangerous ? 'error' : 'primary'} numberOfLines={1} />
        {subtitle && <Text text={subtitle} size="xs" variant="secondary" numberOfLines={3} />}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    padding: moderateScale(12),
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
  pressed: { opacity: 0.7 },
  picture: disc(moderateScale(60), 0),
  texts: { flex: 1, gap: 2 },
});
