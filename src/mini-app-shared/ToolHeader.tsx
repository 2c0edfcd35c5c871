import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack } from '@/base/routes/navigation';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { Heading } from '@/elements/Heading';
import { heavyShadow } from '@/elements/heavyShadow';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';

type Props = {
  title: string;
  /** Shown beside the title. The app's logo by default. */
  picture?: string | number;
  /** The buttons to the right of the title. */
  children?: ReactNode;
};

const logo: number = require('@/assets/images/icons/screenshot_logo.png');

export const ToolHeader = ({ title, picture = logo, children }: Props) => {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <HeaderNavigation onPressBack={goBack} centerStyles={styles.row}>
        <View style={styles.name}>
          <Picture source={picture} fallback={logo} style={styles.picture} />
          <Heading text={title} weight="bold" numberOfLines={2} style={styles.title} />
        </View>
        <View style={styles.actions}>{children}</View>
      </HeaderNavigation>
    </View>
  );
};

const SIDE = moderateScale(28);

const styles = StyleSheet.create({
  header: { zIndex: 1, backgroundColor: colors.fillPrimary, ...heavyShadow({ blur: 2, y: 3 }) },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  picture: { width: SIDE, height: SIDE, borderRadius: 8 },
  title: { flexShrink: 1, lineHeight: moderateScale(26) },
  // At least as wide as the back button, so that the title stays in the middle.
  actions: { minWidth: 30, flexDirection: 'row', justifyContent: 'flex-end', gap: 6 },
});
