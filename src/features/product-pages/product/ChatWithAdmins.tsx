import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

const MESSENGER = moderateScale(22);

const MessengerPicture = () => (
  <Svg width={MESSENGER} height={MESSENGER} viewBox="0 0 22 22" aria-hidden>
    <Path
      d="M11 2.5c-5 0-9 3.2-9 7.2 0 3.6 3.2 6.6 7.5 7.1.6.1.5.9.3 2.4 0 .4.2.6.7.4 3.3-1.9 9.5-5.2 9.5-9.9 0-4-4-7.2-9-7.2z"
      fill={colors.fillLine}
    />
    {[7, 11, 15].map((x) => (
      <Circle key={x} cx={x} cy="9.8" r="1.2" fill="#fff" />
    ))}
  </Svg>
);

/** Two speech bubbles. */
const TalkPicture = () => (
  <Svg width={102} height={75} viewBox="0 0 102 75" aria-hidden>
    <Path
      d="M38 4c19 0 34 12 34 27S57 58 38 58c-4 0-8-.5-11-1.5L12 66l3-15C8 46 4 39 4 31 4 16 19 4 38 4z"
      fill="#fff"
      opacity="0.22"
    />
    <Path
      d="M72 26c15 0 27 9 27 21 0 6-3 11-8 15l3 12-13-7c-3 .7-6 1-9 1-15 0-27-9-27-21s12-21 27-21z"
      fill="#fff"
      opacity="0.22"
    />
  </Svg>
);

/** A card that leads to the messenger, where the shop's staff answer. */
export const ChatWithAdmins = ({ onPress }: { onPress: () => void }) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <TalkPicture />
      </View>
      <View style={styles.texts}>
        <Heading text={i18n.t('texts.chat_with_admins')} weight="bold" variant="light" />
        <Text text={i18n.t('texts.admins_take_care')} size="sm" variant="light" />
      </View>
      <Button
        text={i18n.t('buttons.chat')}
        variant="chat"
        fullWidth={false}
        after={<MessengerPicture />}
        styleContainer={styles.label}
        onPress={onPress}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: 8,
    paddingVertical: 16,
    paddingLeft: 12,
    paddingRight: 20,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.fillLine,
  },
  picture: { position: 'absolute', right: moderateScale(12), top: 8 },
  texts: { flex: 1, gap: 8 },
  label: { gap: 4 },
});
