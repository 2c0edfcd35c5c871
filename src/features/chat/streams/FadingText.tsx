import { useEffect, useState } from 'react';
import { Text as Piece } from 'react-native';
import { Text, type TextProps } from '@/elements/Text';

/**
 * Words within a text are no views, and each shade draws the paragraph anew: a few will do. At exactly 1 a browser would
 * also lay it out once more.
 */
const SHADES = [0.2, 0.6, 0.99];
const FADE = 150;

const Fresh = ({ text }: { text: string }) => {
  const [shade, setShade] = useState(0);
  useEffect(() => {
    if (shade === SHADES.length - 1) return;
    const timer = setTimeout(() => setShade(shade + 1), FADE / (SHADES.length - 1));
    return () => clearTimeout(timer);
  }, [shade]);
  return <Piece style={{ opacity: SHADES[shade] }}>{text}</Piece>;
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
