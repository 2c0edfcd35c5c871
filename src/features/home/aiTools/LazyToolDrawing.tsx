import { View } from 'react-native';
import type { ToolId } from '@/base/tools';
import { lazyPart } from '@/elements/lazyPart';

type Props = { id: ToolId; size: number };

const Placeholder = ({ size }: Props) => <View style={{ width: size, height: size }} />;

/** The pictures come after the words. */
export const LazyToolDrawing = lazyPart<Props>(
  () => import('./ToolDrawing').then((module) => module.ToolDrawing),
  Placeholder,
);
