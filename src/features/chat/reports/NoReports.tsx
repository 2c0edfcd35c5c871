import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';

/** A drawing of a phone that reads a page of test results. */
const ReadReport = () => (
  <Svg width={moderateScale(240)} height={moderateScale(180)} viewBox="0 0 240 180" fill="none" aria-hidden>
    <Circle cx={120} cy={90} r={82} fill="#EBF4FF" />
    <Rect x={58} y={28} width={92} height={122} rx={8} fill="#fff" stroke="#BFD9F5" strokeWidth={2} />
    <Path
      d="M70 46h44M70 58h64M70 92h64M70 104h52M70 116h64M70 128h30"
      stroke="#D8E2E6"
      strokeWidth={5}
      strokeLinecap="round"
    />
    <Path
      d="M70 76h12l5-9 8 16 6-11 4 4h24"
      stroke="#E8463A"
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Rect x={128} y={58} width={58} height={104} rx={11} fill="#143866" />
    <Rect x={133} y={67} width={48} height={84} rx={5} fill="#fff" />
    <Path d="M139 84h36M139 94h26M139 104h32" stroke="#A8D3FF" strokeWidth={5} strokeLinecap="round" />
    <Circle cx={157} cy={130} r={13} fill="#3CC47C" />
    <Path d="m151 130 4.5 4.5 8-8.5" stroke="#fff" strokeWidth={3.5} strokeLinecap="round" strokeLinejoin="round" />
    <Path d="M196 40v14M189 47h14M44 122v10M39 127h10" stroke="#51C7FE" strokeWidth={3.5} strokeLinecap="round" />
  </Svg>
);

export const NoReports = () => {
  const { i18n } = useI18n();
  return (
    <View style={styles.page}>
      <Heading text={i18n.t('texts.welcome_ruvo_ehr_analyser')} textAlign="center" />
      <ReadReport />
      <Text text={i18n.t('texts.welcome_ruvo_ehr_analyser_description')} variant="secondary" textAlign="center" />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24, paddingBottom: 96 },
});
