import { StyleSheet, View } from 'react-native';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { softShadow } from '@/elements/softShadow';
import { colors } from '@/elements/theme';

const SIDE = moderateScale(110, 1);

type Props = { image?: string; width?: number; height?: number; radius?: number };

export const BranchImageCard = ({ image, width = SIDE, height = SIDE, radius = 8 }: Props) => (
  <View style={[styles.frame, { width, height, borderRadius: radius, ...softShadow(radius) }]}>
    <Picture source={image} style={[StyleSheet.absoluteFill, { borderRadius: radius }]} />
  </View>
);

const styles = StyleSheet.create({ frame: { backgroundColor: colors.fillLight } });
