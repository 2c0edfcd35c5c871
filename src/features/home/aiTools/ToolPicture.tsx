import { View } from 'react-native';
import { later } from '@/elements/later';
import type { ToolId } from './tools';

type Props = { id: ToolId; size: number };

const Room = ({ size }: Props) => <View style={{ width: size, height: size }} />;

/** The pictures come after the words. */
export const ToolPicture = later<Props>(() => import('./ToolDrawing').then((module) => module.ToolDrawing), Room);
