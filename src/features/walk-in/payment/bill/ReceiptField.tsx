import { useEffect, useState } from 'react';
import { useController } from 'react-hook-form';
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { requestCameraPermission } from '@/device/permissions/requestCameraPermission';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { Modal } from '@/elements/windows/Modal';
import { pickPhoto, recoverLostPhoto, shootPhoto } from '@/platform/camera/photos';
import type { Photo } from '@/platform/camera/types';
import { reportError } from '@/platform/errorReports/reportError';
import { deleteOnAbort } from '@/platform/files/withTempFile';
import type { OfflinePaymentFormValues } from './billRules';
import { cameraOpenedAt, isReceiptLost } from './lostReceipt';

const shootReceipt = async () => {
  if (!(await requestCameraPermission())) return undefined;
  cameraOpenedAt.write(Date.now());
  return shootPhoto('back').finally(cameraOpenedAt.remove);
};

const findLostReceipt = async () => {
  if (!isReceiptLost()) return undefined;
  cameraOpenedAt.remove();
  return recoverLostPhoto();
};

/** An optional photo of the clinic's receipt. */
export const ReceiptField = ({ disabled }: { disabled: boolean }) => {
  const { i18n } = useI18n();
  const { field, formState } = useController<OfflinePaymentFormValues, 'receipt'>({ name: 'receipt' });
  const [isOpen, setOpen] = useState(false);
  const { run, isBusy } = useOneAtATime();
  const { signal } = useVisit();

  const attach = (photo?: Photo) => {
    if (!photo) return;
    const { uri, name = 'receipt.jpg' } = photo;
    deleteOnAbort(signal, uri);
    field.onChange({ uri, name, mimeType: 'image/jpeg' });
  };
  useEffect(() => {
    findLostReceipt().then(attach).catch(reportError);
  }, []);

  const choose = (find: () => Promise<Photo | undefined>) => () =>
    run(async () => {
      const photo = await find();
      setOpen(false);
      attach(photo);
    });

  return (
    <>
      <View style={[styles.field, disabled && styles.dimmed]}>
        <Pressable role="button" disabled={formState.isSubmitting} style={styles.area} onPress={() => setOpen(true)}>
          <Icon name={field.value ? 'imageOutline' : 'photo'} size={20} />
          <Text
            text={field.value?.name ?? i18n.t('buttons.upload')}
            weight="medium"
            numberOfLines={1}
            style={styles.name}
          />
        </Pressable>
        {field.value && (
          <>
            <Icon name="arrowRight" size={16} />
            <IconButton disabled={disabled} style={styles.remove} onPress={() => field.onChange(undefined)}>
              <Icon name="trash" size={20} />
            </IconButton>
          </>
        )}
      </View>
      <Modal visible={isOpen} title={i18n.t('texts.receipt')} onRequestClose={() => setOpen(false)}>
        <View style={styles.choices}>
          <Button
            size="lg"
            variant="light_gray"
            text={i18n.t('buttons.take_pictures')}
            disabled={isBusy}
            onPress={choose(shootReceipt)}
          />
          <Button
            size="lg"
            variant="light_gray"
            text={i18n.t('buttons.upload_from_album')}
            disabled={isBusy}
            onPress={choose(pickPhoto)}
          />
        </View>
      </Modal>
    </>
  );
};

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScale(59),
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
  dimmed: { opacity: 0.65 },
  area: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: moderateScale(56),
  },
  name: { flexShrink: 1 },
  remove: { width: 40, height: 40 },
  choices: { gap: 12, padding: 16 },
});
