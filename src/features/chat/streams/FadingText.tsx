import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { Text, type TextProps } from '@/elements/Text';

const DURATION = 150;

/** So many pieces may still be on their way in; what stands before them is one text, however long an answer gets. */
const FRESH = 8;

const Piece = ({ text }: { text: string }) => {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Words within a text are no views: the script has to move them.
    const fade = Animated.timing(opacity, { toValue: 1, duration: DURATION, useNativeDriver: false });
    fade.start();
    return () => fade.stop();
  }, [opacity]);
  return <Animated.Text style={{ opacity }}>{text}</Animated.Text>;
};

type Props = Omit<TextProps, 'text' | 'children'> & { pieces: readonly string[] };

/** A text that grows at its end: what is new fades in. */
export const FadingText = ({ pieces, ...text }: Props) => {
  const settled = Math.max(0, pieces.length - FRESH);
  return (
    <Text {...text}>
      {pieces.slice(0, settled).join('')}
      {pieces.slice(settled).map((piece, index) => (
        <Piece key={settled + index} text={piece} />
      ))}
    </Text>
  );
};
