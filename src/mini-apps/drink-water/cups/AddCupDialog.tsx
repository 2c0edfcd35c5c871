import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { TextField } from '@/elements/inputs/TextField';
import { Picture } from '@/elements/Picture';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { VisitProvider } from '@/elements/visit/VisitProvider';
import { MlField } from '../log/MlField';
import { SheetDialog } from '../WaterSheet';
import { CameraModal } from './CameraModal';
import { useNewCup } from './useNewCup';

type Props = { userId: string; onClose: () => void };

const NewCup = ({ userId, onClose }: Props) => {
  const { i18n, t } = useI18n('drink_water_reminder');
  const { cup, isCreating, change, choosePhoto, save, ...camera } = useNewCup(userId);
  const title = t('log_modal.add_cup_title');
  const photo = t('log_modal.add_cup_photo_placeholder');
  return (
    <SheetDialog name={title} width="90%" onPressOutside={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.titles}>
          <Heading text={title} weight="bold" textAlign="center" />
          <Text text={t('log_modal.add_cup_subtitle')} size="sm" variant="secondary" textAlign="center" />
        </View>
        <Pressable
          role="button"
          aria-label={photo}
          style={[styles.photo, !cup.image && styles.empty]}
          onPress={choosePhoto}
        >
          {cup.image ? (
            <Picture source={cup.image} style={styles.picture} />
          ) : (
            <>
              <Icon name="cameraOutlines" size={32} variant="secondary" />
              <Text text={photo} size="sm" variant="secondary" />
            </>
          )}
        </Pressable>
        <MlField
          value={cup.ml}
          placeholder={t('log_modal.add_cup_size_placeholder')}
          onChangeText={(ml) => change({ ml })}
        />
        <TextField
          value={cup.name}
          placeholder={t('log_modal.add_cup_name_placeholder')}
          autoCapitalize="words"
          returnKeyType="done"
          onChangeText={(name) => change({ name })}
        />
        <Button
          text={t('log_modal.add_cup_save')}
          size="lg"
          loading={isCreating}
          disabled={isCreating}
          onPress={save}
        />
        <Button variant="transparent" size="sm" onPress={onClose}>
          <Text text={i18n.t('buttons.cancel')} weight="medium" variant="secondary" />
        </Button>
      </ScrollView>
      <CameraModal visible={camera.isCameraOpen} onCapture={camera.takePhoto} onClose={camera.closeCamera} />
    </SheetDialog>
  );
};

/** The form for a new cup, shown over the sheet that logs drinks. */
export const AddCupDialog = (props: Props) => (
  <VisitProvider leave={props.onClose} window={NewCup}>
    {(requestClose) => <NewCup {...props} onClose={requestClose} />}
  </VisitProvider>
);

const styles = StyleSheet.create({
  content: { gap: 14, padding: 20 },
  titles: { gap: 2 },
  photo: { height: moderateScale(200), borderRadius: 14, overflow: 'hidden' },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillPrimary,
  },
  picture: { width: '100%', height: '100%' },
});
