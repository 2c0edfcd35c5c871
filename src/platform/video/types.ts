import type { ImageStyle } from 'react-native';

export type VideoFrameProps = { uri: string; style: Pick<ImageStyle, 'width' | 'height'> };
