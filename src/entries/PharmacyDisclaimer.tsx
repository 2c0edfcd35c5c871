import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { heavyShadow } from '@/elements/heavyShadow';
import { disc } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { AssistantFace } from './drawings/AssistantFace';
import { Connector } from './drawings/Connector';
import { PellivoLogo } from './drawings/PellivoLogo';

type Props = { isBusy: boolean; onAccept: () => unknown };

/** Tells the user that another company answers in this chat. They have to agree before they are connected. */
export const PharmacyDisclaimer = ({ isBusy, onAccept }: Props) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.content, { paddingBottom: 16 + bottom }]}>
      <View style={styles.pictures}>
        <View style={styles.circle}>
          <AssistantFace size={65} />
        </View>
        <Connector />
        <View style={styles.circle}>
          <PellivoLogo size={65} />
        </View>
      </View>
      <Heading text={i18n.t('pharmacy_chat_disclaimer.title')} size="lg" weight="bold" textAlign="center" />
      <Button
        text={i18n.t('pharmacy_chat_disclaimer.button')}
        textSize="lg"
        loading={isBusy}
        onPress={() => onAccept()}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 24, paddingTop: 46, paddingHorizontal: 16 },
  pictures: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  circle: {
    ...disc(85),
    padding: 12,
    backgroundColor: colors.fillLight,
    ...heavyShadow({ blur: 8, y: 2, opacity: 0.1, color: colors.shadowDefault }),
  },
});
