import { StatusBar } from 'react-native';
import type { SystemBarsProps } from './types';

export const SystemBars = ({ style }: SystemBarsProps) => <StatusBar barStyle={`${style}-content`} />;
