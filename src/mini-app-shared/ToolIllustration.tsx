import type { ImageProps } from 'expo-image';
import { Picture } from '@/elements/Picture';

type Props = { source: string | undefined; size: number; style?: ImageProps['style'] };

/** One of a tool's own square drawings, uncropped. Nothing is shown until it has loaded. */
export const ToolIllustration = ({ source, size, style }: Props) => (
  <Picture source={source} fallback={null} contentFit="contain" style={[{ width: size, height: size }, style]} />
);
