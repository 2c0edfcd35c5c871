import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/elements/scaling';
import { Disclaimer } from '../features/Disclaimer';
import { Guide } from '../generation/Guide';
import { StepButton } from '../generation/StepButton';
import { StepPage } from '../generation/StepPage';
import { FacePair } from './FacePair';
import type { Faces, Side } from './useTwoFaces';

export const ExampleRow = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/** The photos that were added so far, and what the user can do. */
export type PairProps = {
  faces: Faces;
  isStarting: boolean;
  onSelectFace: (side: Side) => void;
  onStart: () => void;
};

type Props = PairProps & {
  title: string;
  subtitle: string;
  labels: Record<Side, string>;
  /** Shown between the two photos, such as "VS". */
  sign: string;
  start: string;
  disclaimer: string;
  /** Examples of photos and results. */
  children: ReactNode;
};

/** Explains a tool that needs two photos, and asks for them. */
export const PairScreen = ({ faces, isStarting, labels, sign, children, ...props }: Props) => (
  <StepPage>
    <Guide title={props.title} text={props.subtitle} style={styles.guide}>
      {children}
    </Guide>
    <FacePair faces={faces} labels={labels} sign={sign} onPress={(side) => !isStarting && props.onSelectFace(side)} />
    <StepButton
      text={props.start}
      icon="sparklesFilled"
      iconSize={22}
      loading={isStarting}
      disabled={!faces.A || !faces.B}
      onPress={props.onStart}
    />
    <Disclaimer text={props.disclaimer} />
  </StepPage>
);

const styles = StyleSheet.create({
  guide: { alignItems: 'center', gap: moderateScale(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(16) },
});
