/*
 * Draws the foot of a tool's splash: a button that calls `onFollow`, and below it a band with the
 * tool's name and the logo. Either part is left out if its text is missing or empty. Without a
 * label there is no button, and the splash can then only be skipped or run out.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SplashScreenSchema } from '@/api/home/splashSchemas';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { Logo } from '@/elements/pictures/Logo';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = { splash: SplashScreenSchema; onFollow: () => void };

/** The button for the splash's link, and the name of the tool that opens afterwards. */
export const ToolSplashFooter = ({ splash, onFollow }: Props) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const { cta_label, mini_app_name } = splash;
  // `box-none` lets touches through the foot's own area, while the button in it can still be
  // pressed.
  return (
    <View pointerEvents="box-none" style={styles.foot}>
      {cta_label ? (
        <Button variant="light" fullWidth={false} style={styles.button} onPress={onFollow}>
          <Text text={cta_label} size="xl" weight="semibold" numberOfLines={1} />
          <Icon name="arrowRight" size={16} />
        </Button>
      ) : null}
      {mini_app_name ? (
        <View style={[styles.launch, { paddingBottom: 18 + bottom }]}>
          <View style={styles.name}>
            <Text text={i18n.t('texts.now_launching')} size="sm" weight="semibold" variant="secondary" />
            <Text text={mini_app_name} size="xl" weight="semibold" />
          </View>
          <Logo width={90} height={21} />
        </View>
      ) : null}
    </View>
  );
};

/**
 * The band's `padding` of 18 is overridden at the bottom by 18 plus the safe area. With an inset
 * of 34 that makes 52, so the band's colour reaches the screen's edge while its texts stay above
 * the inset.
 */
const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
  button: { height: 45, marginBottom: 27, paddingHorizontal: 24 },
  launch: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    width: '100%',
    padding: 18,
    backgroundColor: colors.fillLight,
  },
  name: { flex: 1, gap: 2 },
});
