import { type ReactNode, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { ScrollView } from '@/elements/ScrollView';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { pausePresses } from '@/platform/gestures/pressPause';
import { sharedTransformStyles as styles } from '../features/sharedTransformStyles';

type Props = {
  /** Fills the width, above the rest. */
  hero?: ReactNode;
  children: ReactNode;
};

/** One step from a photo to a picture. Its buttons come up where others were: taps that follow are ignored. */
export const StepPage = ({ hero, children }: Props) => {
  const bottom = useBottomPadding();
  useLayoutEffect(() => pausePresses(), []);
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.page} contentContainerStyle={bottom}>
      {hero}
      <View style={styles.content}>{children}</View>
    </ScrollView>
  );
};
