import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { Loader } from '@/elements/Loader';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';
import { ToolIllustration } from '@/mini-app-shared/ToolIllustration';

type Props = {
  /** Without it the header only has buttons. */
  title?: string;
  picture?: string;
  onPressShare?: () => void;
  isSharing?: boolean;
};

/** The white header of the tarot pages and of personal readings. */
export const SpiritualWellnessHeaderNavigation = ({ title, picture, onPressShare, isSharing }: Props) => {
  const { i18n } = useI18n();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <HeaderNavigation onPressBack={goBack} centerStyles={styles.row}>
        {title && (
          <View style={styles.name}>
            <ToolIllustration source={picture} size={moderateScale(28)} />
            <Heading text={title} weight="bold" numberOfLines={1} style={styles.title} />
          </View>
        )}
        <View style={styles.action}>
          {onPressShare && (
            <IconButton aria-label={i18n.t('icons.share')} disabled={isSharing} onPress={onPressShare}>
              {isSharing ? <Loader /> : <Icon name="share" size={24} />}
            </IconButton>
          )}
        </View>
      </HeaderNavigation>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { backgroundColor: colors.fillLight, borderBottomWidth: 1, borderBottomColor: colors.fillLightGray },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  title: { flexShrink: 1, lineHeight: moderateScale(28) },
  // As wide as the Back button, so that the title is centred.
  action: { width: 30, alignItems: 'flex-end' },
});
