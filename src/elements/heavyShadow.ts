import { colors } from './theme';

type Shadow = { blur: number; y: number; elevation: number; opacity?: number };

/** Under what lies over other things. The phone goes by the elevation. */
export const heavyShadow = ({ blur, y, elevation, opacity = 0.08 }: Shadow) => ({
  shadowColor: colors.shadowHeavy,
  shadowOffset: { width: 0, height: y },
  shadowOpacity: opacity,
  shadowRadius: blur,
  elevation,
});
