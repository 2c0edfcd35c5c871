import { Text, type TextProps } from './Text';

/** Says what stands below it. */
export const Heading = (props: TextProps) => <Text size="xl" weight="semibold" role="heading" {...props} />;
