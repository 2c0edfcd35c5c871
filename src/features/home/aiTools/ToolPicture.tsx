import { View } from 'react-native';
import type { ToolId } from '@/base/tools';
import { later } from '@/elements/later';

type Props = { id: ToolId; size: number };

const Room = ({ size }: Props) => <View style={{ width: size, height: size }} />;

/** The pictures come after the words. */
export const ToolPicture = later<Props>(() => import('./ToolDrawing').then((module) => module.ToolDrawing), Room);
