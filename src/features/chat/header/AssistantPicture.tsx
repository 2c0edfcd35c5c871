import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { AssistantFace } from '@/entries/drawings/AssistantFace';
import type { ChatConfig } from '../apps/ChatConfig';

/** The face of the specialists and of the chat about a report. */
const DoctorFace = ({ size }: { size: number }) => (
  <View style={styles.round}>
    <Svg width={size} height={size} viewBox="0 0 64 64">
      <Circle cx={32} cy={32} r={32} fill="#DDF0FF" />
      <Path d="M10 64c0-13 9-20 22-20s22 7 22 20z" fill="#fff" />
      <Path d="m25 45 7 9 7-9-7 3z" fill="#51C7FE" />
      <Path
        d="M20 47c-1 6 0 10 3 13M44 47c1 5 .5 8-1 10"
        stroke="#143866"
        strokeWidth={2.4}
        strokeLinecap="round"
        fill="none"
      />
      <Circle cx={43} cy={59} r={2.6} fill="#143866" />
      <Circle cx={32} cy={28} r={15} fill="#FFDCC4" />
      <Path d="M16.5 27C15 15 23 9 32 9s17 6 15.5 18c-3-1-5-4-6-8-6 5-16 4-19 1-.5 3-3 6-6 7z" fill="#143866" />
      <Rect x={26} y={9} width={12} height={9} rx={2} fill="#fff" />
      <Path d="M32 10.5v6M29 13.5h6" stroke="#E8463A" strokeWidth={2} strokeLinecap="round" />
      <Circle cx={26.5} cy={29} r={2} fill="#143866" />
      <Circle cx={37.5} cy={29} r={2} fill="#143866" />
      <Path
        d="M27 35c1.5 2 3 2.8 5 2.8s3.5-.8 5-2.8"
        stroke="#143866"
        strokeWidth={2}
        strokeLinecap="round"
        fill="none"
      />
    </Svg>
  </View>
);

type Props = { assistant: ChatConfig['assistant']; size: number };

export const AssistantPicture = ({ assistant, size }: Props) =>
  assistant === 'ruvo' ? <AssistantFace size={size} /> : <DoctorFace size={size} />;

const styles = StyleSheet.create({ round: { borderRadius: 100, overflow: 'hidden' } });
