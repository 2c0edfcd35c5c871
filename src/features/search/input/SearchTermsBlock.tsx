import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';

type Props = {
  title: string;
  icon: 'clear' | 'refresh';
  isBusy?: boolean;
  onPressIcon: () => void;
  children: ReactNode;
};

/** A title with some search terms below it, and a button to clear or refresh them. */
export const SearchTermsBlock = ({ title, icon, isBusy, onPressIcon, children }: Props) => (
  <View style={styles.block}>
    <View style={styles.head}>
      <Heading text={title} size="lg" numberOfLines={1} style={styles.title} />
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
