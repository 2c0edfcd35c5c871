import { type ReactNode, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { ScrollView } from '@/elements/ScrollView';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { pausePresses } from '@/platform/gestures/pressPause';
import { sharedTransformStyles as styles } from '../features/sharedTransformStyles';

type Props = {
  /** Shown above the content, in the full width of the page. */
  hero?: ReactNode;
  children: ReactNode;
};

/** One step of a tool. Its buttons may appear where others were, so presses are ignored for a moment. */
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
