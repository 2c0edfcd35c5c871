import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { Text, type TextProps } from '@/elements/Text';
import { ANSWER_PAUSE } from './useStreamedAnswer';

/** Each shade lays the paragraph out anew on a phone: a few will do. */
const inShades = (progress: number) => Math.ceil(progress * 3) / 3;

const Fresh = ({ text }: { text: string }) => {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Words within a text are no views: the script has to move them.
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: ANSWER_PAUSE,
      easing: inShades,
      useNativeDriver: false,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity]);
  return <Animated.Text style={{ opacity }}>{text}</Animated.Text>;
};

/** About three lines. A browser keeps the place of somebody who reads by such a piece, if it doesn't change. */
const PIECES = /.{1,160}\S*\s*/gsu;

type Props = Omit<TextProps, 'text' | 'children'> & { text: string };

/** A text that grows at its end: what is new fades in. */
export const FadingText = ({ text, ...look }: Props) => {
  const [drawn, setDrawn] = useState({ text, known: 0 });
  if (drawn.text !== text) setDrawn({ text, known: text.startsWith(drawn.text) ? drawn.text.length : 0 });
  return (
    <Text {...look}>
      {text.slice(0, drawn.known).match(PIECES)}
      <Fresh key={drawn.known} text={text.slice(drawn.known)} />
    </Text>
  );
};
