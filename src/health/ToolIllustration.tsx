import type { ImageProps } from 'expo-image';
import { Picture } from '@/elements/Picture';

type Props = { source: string | undefined; size: number; style?: ImageProps['style'] };

/** A square drawing of a tool's own, shown whole. Nothing stands for it until it comes. */
export const ToolIllustration = ({ source, size, style }: Props) => (
  <Picture source={source} fallback={null} contentFit="contain" style={[{ width: size, height: size }, style]} />
);
