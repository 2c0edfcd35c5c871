/*
 * Draws a service's icon in a disc, light grey unless a colour is given. It is hidden from screen
 * readers, as the pages show the service's name in a heading next to it.
 */
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import type { SalonService } from '../catalogue';

/** The service's icon on a coloured background. */
export const ServiceBadge = ({ icon, color }: Pick<SalonService, 'icon' | 'color'>) => (
  <View style={[styles.badge, { backgroundColor: color ?? '#f0f0f0' }]} aria-hidden>
    <Text text={icon} size="xxxl" />
  </View>
);

const styles = StyleSheet.create({
  badge: disc(moderateScale(80)),
});
