import { StatusBar } from 'expo-status-bar';
import type { SystemBarsProps } from './types';

export const SystemBars = ({ style }: SystemBarsProps) => <StatusBar style={style} />;
