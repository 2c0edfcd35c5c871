import { markWords } from './markWords';
import { Text, type TextProps } from './Text';

type Props = Omit<TextProps, 'text' | 'children'> & {
  text: string;
  /** The search text: its words are highlighted. */
  typed: string;
};

/** A search result with the search words highlighted. */
export const MarkedText = ({ text, typed, ...rest }: Props) => {
  const { size, weight, font, variant } = rest;
  return (
    <Text {...rest}>
      {markWords(text, typed).map((run, index) => (
        <Text
          key={index}
          text={run.text}
          size={size}
          weight={weight}
          font={font}
          variant={run.isMarked ? 'brand' : variant}
        />
      ))}
    </Text>
  );
};
