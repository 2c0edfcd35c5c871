/*
 * Fills the general screen for a pair of photos with the texts and examples of the baby
 * prediction. The selection, the start and the busy state come in through `pair` and pass straight
 * on to `PairScreen`. As `pair` is spread last, its values win over the ones set here.
 */
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { ExampleRow, type PairProps, PairScreen } from '../faces/PairScreen';
import { Example } from '../generation/Example';

/** Explains the baby prediction, and asks for the photos of both parents. */
export const ParentsScreen = (pair: PairProps) => {
  const { t } = useI18n('face_skin_scanner');
  // Side A is the mother and B the father. The labels serve both the photo slots and the examples,
  // so the two can't disagree.
  const labels = { A: t('mom'), B: t('dad') };
  return (
    <PairScreen
      title={t('baby_prediction')}
      subtitle={t('baby_subtitle')}
      labels={labels}
      sign="+"
      start={t('baby_generate')}
      disclaimer={t('baby_disclaimer')}
      {...pair}
    >
      <ExampleRow>
        <Example file="baby-input-mom.jpg" label={labels.A} />
        <Icon name="addOutline" size={24} />
        <Example file="baby-input-dad.jpg" label={labels.B} />
      </ExampleRow>
      <Icon name="arrowBottom" size={18} />
      <ExampleRow>
        <Example file="baby-output-boy.jpg" label={t('baby_boy')} />
        <Example file="baby-output-girl.jpg" label={t('baby_girl')} />
      </ExampleRow>
    </PairScreen>
  );
};
