import { isSameDay } from 'date-fns/isSameDay';
import { StyleSheet } from 'react-native';
import { isKnown } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { formatDay } from '@/base/time/days';
import { DatePill } from '@/elements/calendar/DatePill';
import type { ChatMessage } from '@/platform/chat/types';

type Props = { message: ChatMessage; previousMessage?: ChatMessage };

/** The date above the first message of a day. */
export const GroupChannelMessageDateSeparator = ({ message: { createdAt }, previousMessage }: Props) => {
  const { lang } = useI18n();
  if (!createdAt || !isKnown(createdAt) || (previousMessage && isSameDay(createdAt, previousMessage.createdAt)))
    return null;
  return <DatePill text={formatDay(new Date(createdAt), lang, 'd MMM yyyy')} style={styles.day} />;
};

const styles = StyleSheet.create({ day: { paddingBottom: 12 } });
