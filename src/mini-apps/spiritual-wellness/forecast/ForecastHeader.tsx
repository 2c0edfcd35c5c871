import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEVICE_HEIGHT } from '@/base/config';
import { goBack } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { Heading } from '@/elements/Heading';
import { LinearGradient } from '@/elements/LinearGradient';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { GRADIENTS } from '@/mini-app-shared/gradients';
import { SignPicture } from '../SignPicture';
import { formatSign, type SignKey } from '../signs';

/** Shows the sign on a random background colour. */
export const ForecastHeader = ({ sign }: { sign: SignKey }) => {
  const { i18n } = useI18n();
  const { top } = useSafeAreaInsets();
  const [colors] = useState(() => GRADIENTS[Math.floor(Math.random() * GRADIENTS.length)] ?? GRADIENTS[0]);
  const { name, dates } = formatSign(sign, i18n);
  return (
    <View>
      <LinearGradient
        colors={colors}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={[styles.band, { paddingTop: top }]}
      >
        <SignPicture sign={sign} size={moderateScale(80)} />
        <Heading text={name} size="xxxl" weight="bold" variant="light" />
        <Text text={dates} size="sm" variant="light" />
      </LinearGradient>
      <View style={[styles.back, { top }]}>
        <HeaderNavigation onPressBack={goBack} backVariant="circled" />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  band: { alignItems: 'center', justifyContent: 'center', minHeight: DEVICE_HEIGHT * 0.28 },
  back: { position: 'absolute', left: 0 },
});
