import { View } from 'react-native';
import type { ToolId } from '@/base/tools';
import { lazyPart } from '@/elements/lazyPart';

type Props = { id: ToolId; size: number };

const Placeholder = ({ size }: Props) => <View style={{ width: size, height: size }} />;

/** A tool's drawing, loaded after the page's texts. */
export const LazyToolDrawing = lazyPart<Props>(
  () => import('./ToolDrawing').then((module) => module.ToolDrawing),
  Placeholder,
);
