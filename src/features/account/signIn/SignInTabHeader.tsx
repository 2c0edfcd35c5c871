import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { BadgePill } from '@/catalogue/badges/BadgePill';
import { TicketPicture } from '@/catalogue/badges/badgePictures';
import { CircleIcon } from '@/elements/CircleIcon';
import { Heading } from '@/elements/Heading';
import { IconButton } from '@/elements/IconButton';
import { WelcomePicture } from '@/elements/pictures/WelcomePicture';
import { Text } from '@/elements/Text';

const PROMISES = [
  { icon: 'badge', text: 'texts.get_latest_deals' },
  { icon: 'crown', text: 'texts.member_only_privileges' },
  { icon: 'lighting', text: 'texts.convenient_use' },
] as const;

/** The benefits of signing in. */
export const SignInTabHeader = ({ onPressClose }: { onPressClose: () => void }) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.header}>
      <IconButton aria-label={i18n.t('buttons.close_modal')} style={styles.close} onPress={onPressClose}>
        <CircleIcon name="close" variant="light" buttonSize={24} iconSize={13} />
      </IconButton>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Heading text={i18n.t('texts.login_for_tavoro')} size="xxl" />
          <BadgePill text={i18n.t('texts.sign_in_coupon')} look="coupon" before={<TicketPicture />} />
          {PROMISES.map(({ icon, text }) => (
            <View key={text} style={styles.promise}>
              <CircleIcon name={icon} variant="brand" iconVariant="light" buttonSize={18} iconSize={10} />
              <Text text={i18n.t(text)} size="sm" style={styles.text} />
            </View>
          ))}
        </View>
        <WelcomePicture />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { paddingTop: 16, paddingHorizontal: 16 },
  close: { alignSelf: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center' },
  // Long texts take room from the picture.
  texts: { flexShrink: 0, minWidth: '60%', maxWidth: '72%', gap: 10, alignItems: 'flex-start' },
  promise: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
