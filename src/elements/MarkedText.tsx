import { markWords } from './markWords';
import { Text, type TextProps } from './Text';

type Props = Omit<TextProps, 'text' | 'children'> & {
  text: string;
  /** Its words are drawn in the brand's colour. */
  typed: string;
};

/** What was found, with what was searched for. */
export const MarkedText = ({ text, typed, ...rest }: Props) => (
  <Text {...rest}>
    {markWords(text, typed).map((run, index) => (
      <Text key={index} {...rest} style={undefined} text={run.text} variant={run.isMarked ? 'brand' : rest.variant} />
    ))}
  </Text>
);
