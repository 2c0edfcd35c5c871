import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { Example, ExampleRow, type PairProps, PairScreen } from '../faces/PairScreen';

/** What the prediction is, and the two photos that it needs. */
export const ParentsScreen = (pair: PairProps) => {
  const { i18n } = useI18n();
  const labels = { A: i18n.t('face_skin_scanner.mom'), B: i18n.t('face_skin_scanner.dad') };
  return (
    <PairScreen
      title={i18n.t('face_skin_scanner.baby_prediction')}
      subtitle={i18n.t('face_skin_scanner.baby_subtitle')}
      labels={labels}
      sign="+"
      start={i18n.t('face_skin_scanner.baby_generate')}
      disclaimer={i18n.t('face_skin_scanner.baby_disclaimer')}
      {...pair}
    >
      <ExampleRow>
        <Example file="baby-input-mom" label={labels.A} />
        <Icon name="addOutline" size={24} />
        <Example file="baby-input-dad" label={labels.B} />
      </ExampleRow>
      <Icon name="arrowBottom" size={18} />
      <ExampleRow>
        <Example file="baby-output-boy" label={i18n.t('face_skin_scanner.baby_boy')} />
        <Example file="baby-output-girl" label={i18n.t('face_skin_scanner.baby_girl')} />
      </ExampleRow>
    </PairScreen>
  );
};
