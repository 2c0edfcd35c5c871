import { StyleSheet } from 'react-native';
import { device } from '@/platform/device/device';
import { colors } from './theme';

const SHADOW = 'rgba(39, 40, 41, 0.12)';

/** Android 8 doesn't draw `boxShadow`. Cards get a border there, or white ones couldn't be seen on white. */
const hasShadows = device.apiLevel >= 28;

/** The light shadow under the shop's cards. */
export const softShadow = (blur: number, offset = 0) =>
  hasShadows
    ? { boxShadow: `0px ${offset}px ${blur}px ${SHADOW}` }
    : { borderWidth: StyleSheet.hairlineWidth, borderColor: SHADOW };

/** The base style of most of the shop's cards. */
export const whiteCard = { borderRadius: 12, backgroundColor: colors.fillLight, ...softShadow(8, 1) };
