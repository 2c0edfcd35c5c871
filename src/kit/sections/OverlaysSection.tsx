import { useRef } from 'react';
import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import { useToast } from '@/elements/toast/useToast';
import { BottomSheet, type BottomSheetRef } from '@/elements/windows/BottomSheet';
import { Sample } from '../Sample';

export const OverlaysSection = () => {
  const { i18n } = useI18n();
  const { show } = useToast();
  const sheet = useRef<BottomSheetRef>(null);
  const gallery = useRef<BottomSheetRef>(null);
  const message = i18n.t('texts.no_content');

  return (
    <>
      <Sample name="toasts" row>
        <Button text="normal" fullWidth={false} variant="light" onPress={() => show(message)} />
        <Button text="success" fullWidth={false} variant="light" onPress={() => show(message, { type: 'success' })} />
        <Button text="danger" fullWidth={false} variant="light" onPress={() => show(message, { type: 'danger' })} />
        <Button
          text="add_to_cart"
          fullWidth={false}
          variant="light"
          onPress={() => show('', { type: 'add_to_cart' })}
        />
      </Sample>
      <Sample name="bottom sheets" row>
        <Button text="sheet" fullWidth={false} variant="light" onPress={() => sheet.current?.present()} />
        <Button text="whole screen" fullWidth={false} variant="light" onPress={() => gallery.current?.present()} />
      </Sample>
      <BottomSheet ref={sheet} onDismiss={() => show('gone')}>
        <View style={{ padding: 16, paddingTop: 36, gap: 16 }}>
          <Text text={i18n.t('texts.oh_oh')} size="xl" weight="semibold" textAlign="center" />
          <Text text={message} variant="secondary" textAlign="center" />
          <Button text={i18n.t('buttons.ok')} size="lg" onPress={() => sheet.current?.dismiss()} />
        </View>
      </BottomSheet>
      <BottomSheet
        ref={gallery}
        snapPoints={['100%']}
        enablePanDownToClose={false}
        handleComponent={null}
        backdropProps={{ opacity: 1 }}
        backgroundStyle={{ backgroundColor: '#16191A', borderTopLeftRadius: 0, borderTopRightRadius: 0 }}
      >
        <Button text={i18n.t('buttons.back')} onPress={() => gallery.current?.dismiss()} />
      </BottomSheet>
    </>
  );
};
