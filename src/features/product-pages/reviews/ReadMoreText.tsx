import { useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { Text, type TextProps } from '@/elements/Text';
import { textLines } from '@/platform/textLines/textLines';
import { cutText } from './cutText';

type Props = Omit<TextProps, 'children' | 'numberOfLines'> & {
  text: string;
  numberOfLines?: number;
  /** Whether it is open at first. */
  expanded?: boolean;
};

/** The first lines of a long text. A press opens the rest, another press closes it. */
export const ReadMoreText = ({ text, numberOfLines = 1, expanded = false, ...rest }: Props) => {
  const { i18n } = useI18n();
  const [isOpen, setOpen] = useState(expanded);
  const [measured, setMeasured] = useState<{ text: string; cut?: string }>();

  if (measured?.text !== text) {
    const measure = textLines((lines) => setMeasured({ text, cut: cutText(text, lines, numberOfLines) }));
    // A phone measures only the lines that it draws. One line more than the limit shows whether the text goes on.
    return <Text {...rest} {...measure} text={text} numberOfLines={isOpen ? undefined : numberOfLines + 1} />;
  }
  if (measured.cut === undefined) return <Text {...rest} text={text} />;
  return (
    <Text {...rest} role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
      {isOpen ? (
        text
      ) : (
        <>
          {`${measured.cut}... `}
          <Text text={i18n.t('buttons.view_all')} size={rest.size} weight="medium" variant="brand" />
        </>
      )}
    </Text>
  );
};
