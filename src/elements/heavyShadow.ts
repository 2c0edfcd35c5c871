import { hexToRgba } from './colors/hexToRgba';
import { colors } from './theme';

type Shadow = { blur: number; y: number; opacity?: number; color?: string };

/** The shadow of raised elements. On the phone, `elevation` would also lift them above the overlays that cover them. */
export const heavyShadow = ({ blur, y, opacity = 0.08, color = colors.shadowHeavy }: Shadow) => ({
  boxShadow: `0px ${y}px ${blur}px ${hexToRgba(color, opacity)}`,
});
