import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUserLocation } from '@/api/session/geolocation';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Modal } from '@/elements/windows/Modal';
import { BranchCardLocation } from './BranchCardLocation';
import { useBranch } from './useBranch';

type Props = {
  /** A branch is already chosen: there is nothing to ask. */
  hasBranch: boolean;
  brandId?: number;
  onPressYes: (branchId: number) => void;
  onPressNo: () => void;
};

/** Asks once whether the user is at the nearest branch. */
export const NearestBranchSheet = ({ hasBranch, brandId, onPressYes, onPressNo }: Props) => {
  const { i18n } = useI18n();
  const { userLocation } = useUserLocation();
  const { data } = useBranch({ brand_id: brandId }, userLocation !== undefined && !hasBranch);
  const [isAnswered, setAnswered] = useState(false);
  const answer = (act: () => void) => () => {
    setAnswered(true);
    act();
  };
  if (!data) return null;

  const { id, attributes } = data.data;
  return (
    <Modal
      visible={!isAnswered && !hasBranch && userLocation !== undefined}
      title={i18n.t('texts.are_you_here')}
      onRequestClose={answer(() => {})}
    >
      <View style={styles.content}>
        <BranchCardLocation branch={attributes} side={96} />
        <View style={styles.buttons}>
          <View style={styles.button}>
            <Button size="lg" variant="primary" text={i18n.t('buttons.no')} onPress={answer(onPressNo)} />
          </View>
          <View style={styles.button}>
            <Button size="lg" text={i18n.t('buttons.yes')} onPress={answer(() => onPressYes(Number(id)))} />
          </View>
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  content: { gap: 38, paddingTop: 22, paddingHorizontal: 16, paddingBottom: 16 },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
});
