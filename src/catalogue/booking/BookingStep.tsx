import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { formSectionCardStyles } from '@/elements/formSectionCardStyles';
import { Text } from '@/elements/Text';
import { TextWithNumber } from '@/elements/TextWithNumber';

/** The card around one step of a booking. */
export const BookingCard = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[formSectionCardStyles.card, styles.card, style]}>{children}</View>
);

type Props = {
  number: number;
  title: string;
  /** An earlier step isn't done yet. */
  isWaiting?: boolean;
  children: ReactNode;
};

export const BookingStep = ({ number, title, isWaiting = false, children }: Props) => {
  const { i18n } = useI18n();
  return (
    <BookingCard>
      <TextWithNumber number={number} text={title} />
      {isWaiting ? <Text text={i18n.t('inputs.complete_previous_step')} variant="secondary" /> : children}
    </BookingCard>
  );
};

const styles = StyleSheet.create({ card: { gap: 12 } });
