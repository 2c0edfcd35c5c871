import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import type { SalonService } from '../catalogue';

const SIDE = moderateScale(80);

/** The service's picture on a coloured ground. */
export const ServiceBadge = ({ icon, color }: Pick<SalonService, 'icon' | 'color'>) => (
  <View style={[styles.badge, { backgroundColor: color ?? LightTheme.colors.fillNeutral }]} aria-hidden>
    <Text text={icon} size="xxxl" lineHeight="none" />
  </View>
);

const styles = StyleSheet.create({
  badge: { width: SIDE, height: SIDE, borderRadius: SIDE / 2, alignItems: 'center', justifyContent: 'center' },
});
