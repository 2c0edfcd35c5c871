import { useEffect, useState } from 'react';
import { Text as Piece } from 'react-native';
import { Text, type TextProps } from '@/elements/Text';

/**
 * Part of a text can't be animated, and each step renders the whole paragraph again: so there are only a few. With an opacity of
 * exactly 1 a browser would also lay it out again.
 */
const SHADES = [0.2, 0.6, 0.99];
const FADE_MS = 150;

const Fresh = ({ text }: { text: string }) => {
  const [shade, setShade] = useState(0);
  useEffect(() => {
    if (shade === SHADES.length - 1) return;
    const timer = setTimeout(() => setShade(shade + 1), FADE_MS / (SHADES.length - 1));
    return () => clearTimeout(timer);
  }, [shade]);
  return <Piece style={{ opacity: SHADES[shade] }}>{text}</Piece>;
};

/** Pieces of about three lines. To keep the scroll position, a browser needs a text node that doesn't change. */
const PIECES = /.{1,160}\S*\s*/gsu;

type Props = Omit<TextProps, 'text' | 'children'> & { text: string };

/** A text that grows at its end. New words fade in. */
export const FadeInText = ({ text, ...look }: Props) => {
  const [drawn, setDrawn] = useState({ text, known: 0 });
  if (drawn.text !== text) setDrawn({ text, known: text.startsWith(drawn.text) ? drawn.text.length : 0 });
  return (
    <Text {...look}>
      {text.slice(0, drawn.known).match(PIECES)}
      <Fresh key={drawn.known} text={text.slice(drawn.known)} />
    </Text>
  );
};
