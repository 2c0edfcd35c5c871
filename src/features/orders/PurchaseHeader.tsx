import { StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { CircleIcon } from '@/elements/CircleIcon';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { IconButton } from '@/elements/IconButton';
import { colors } from '@/elements/theme';
import { type ContactSubject, openAgentChat } from './contact/contactLinks';

/** The reservation statuses in which the chat with the shop is offered. */
const OPEN = ['not_exists', 'pending', 'confirmed', 'cancelled', 'expired'];

/** The header of a purchase's page, with a chat with the shop's agents. */
export const PurchaseHeader = ({ subject, onPressBack }: { subject: ContactSubject; onPressBack: () => void }) => {
  const { i18n } = useI18n();
  const { reservationStatus: status } = subject;
  return (
    <HeaderNavigation text={i18n.t('buttons.item_details')} style={styles.header} onPressBack={onPressBack}>
      {(!status || OPEN.includes(status)) && (
        <IconButton aria-label={i18n.t('buttons.chat')} style={styles.support} onPress={() => openAgentChat(subject)}>
          <CircleIcon name="support" variant="transparent" buttonSize={31} iconSize={24} />
        </IconButton>
      )}
    </HeaderNavigation>
  );
};

const styles = StyleSheet.create({
  header: { backgroundColor: colors.fillLight },
  support: { alignSelf: 'flex-end' },
});
