import { hexToRgba } from './colors/hexToRgba';
import { colors } from './theme';

type Shadow = { blur: number; y: number; opacity?: number; color?: string };

/** Under what lies over other things. On the phone an `elevation` would lift it above the veils and sheets over it, too. */
export const heavyShadow = ({ blur, y, opacity = 0.08, color = colors.shadowHeavy }: Shadow) => ({
  boxShadow: `0px ${y}px ${blur}px ${hexToRgba(color, opacity)}`,
});
