import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { Text } from '@/elements/Text';

type Props = {
  title: string;
  icon: 'clear' | 'refresh';
  isBusy?: boolean;
  onPressIcon: () => void;
  /** Words to search for. */
  children: ReactNode;
};

/** A few words to search for, under their title. */
export const Block = ({ title, icon, isBusy, onPressIcon, children }: Props) => (
  <View style={styles.block}>
    <View style={styles.head}>
      <Text text={title} role="heading" size="lg" weight="semibold" numberOfLines={1} style={styles.title} />
      <IconButton disabled={isBusy} onPress={onPressIcon}>
        <Icon name={icon} size={18} variant="secondary" />
      </IconButton>
    </View>
    <View style={styles.words}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1 },
  words: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
