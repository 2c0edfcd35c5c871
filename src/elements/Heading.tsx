import { Text, type TextProps } from './Text';

/** The title of a page or a section. */
export const Heading = (props: TextProps) => <Text size="xl" weight="semibold" role="heading" {...props} />;
