import { StyleSheet, View } from 'react-native';
import { CircleIcon } from '@/elements/CircleIcon';
import { Icon } from '@/elements/Icon';
import type { IconName } from '@/elements/iconNames';
import { iconDrawings } from '@/elements/icons/iconDrawings';
import { AppointmentPicture } from '@/elements/pictures/AppointmentPicture';
import { CartPicture } from '@/elements/pictures/CartPicture';
import { Logo } from '@/elements/pictures/Logo';
import { NewMemberPicture } from '@/elements/pictures/NewMemberPicture';
import { NoContentPicture } from '@/elements/pictures/NoContentPicture';
import { ResultsSky } from '@/elements/pictures/ResultsSky';
import { ScanLight } from '@/elements/pictures/ScanLight';
import { WelcomePicture } from '@/elements/pictures/WelcomePicture';
import { Text } from '@/elements/Text';
import { Sample } from '../Sample';

const names = Object.keys(iconDrawings) as IconName[];

export const IconsSection = () => (
  <>
    <Sample name="variants" row>
      {(['brand', 'primary', 'secondary', 'weak', 'error', 'inactive', 'score', 'warning'] as const).map((variant) => (
        <Icon key={variant} name="home" size={28} variant={variant} />
      ))}
    </Sample>
    <Sample name="circles" row>
      <CircleIcon name="arrowStrokeRight" iconSize={9} variant="secondary" iconVariant="brand" />
      <CircleIcon name="arrowStrokeRight" buttonSize={20} iconSize={10} variant="brand" iconVariant="light" />
      <CircleIcon name="close" buttonSize={24} iconSize={13} variant="secondary" />
      <CircleIcon name="arrowLeft" buttonSize={27} iconSize={15} variant="glassDark" iconVariant="light" />
      <CircleIcon name="support" buttonSize={31} iconSize={24} variant="light" />
    </Sample>
    <Sample name="pictures" row>
      <Logo />
      <AppointmentPicture />
      <CartPicture />
      <NoContentPicture />
      <WelcomePicture />
      <ScanLight width={110} height={30} />
      <View style={styles.wide}>
        <NewMemberPicture />
      </View>
      <View style={styles.wide}>
        <ResultsSky />
      </View>
    </Sample>
    <View style={styles.grid}>
      {names.map((name) => (
        <View key={name} style={styles.icon}>
          <Icon name={name} size={28} />
          <Text text={name} size="xxxss" variant="secondary" textAlign="center" numberOfLines={2} />
        </View>
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  wide: { width: '100%', height: 110 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 14 },
  icon: { width: '20%', alignItems: 'center', gap: 4, paddingHorizontal: 2 },
});
