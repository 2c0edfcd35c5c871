import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ServiceStepSchema } from '@/api/packages/schemas';
import { DEVICE_HEIGHT } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { PlainList } from '@/elements/lists/PlainList';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { Modal } from '@/elements/windows/Modal';
import { ServiceFlowCard } from './ServiceFlowCard';

const SHOWN = 3;

/** The steps of a service, payments included. A press opens the full list. */
export const ServiceFlowSection = ({ data }: { data: ServiceStepSchema[] }) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const [isOpen, setOpen] = useState(false);
  const open = () => setOpen(true);

  return (
    <View style={styles.section}>
      <View style={styles.notch} />
      <View style={styles.strip}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {data.slice(0, SHOWN).map((step) => (
            <ServiceFlowCard key={step.id} step={step} onPress={open} />
          ))}
          <Pressable role="button" style={styles.all} onPress={open}>
            <Text text={i18n.t('buttons.view_all')} size="lg" weight="medium" />
            <Icon name="arrowRight" size={12} />
          </Pressable>
        </ScrollView>
      </View>
      <Modal
        fillsBottom
        visible={isOpen}
        title={i18n.t('texts.service_flow_title')}
        onRequestClose={() => setOpen(false)}
      >
        <PlainList
          data={data}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <ServiceFlowCard step={item} />}
          showsVerticalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={[styles.steps, { paddingBottom: 24 + bottom }]}
        />
      </Modal>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginTop: 8, marginBottom: 8 },
  notch: {
    position: 'absolute',
    top: -5,
    left: 26,
    width: 12,
    height: 12,
    borderRadius: 2,
    backgroundColor: colors.background,
    transform: [{ rotate: '45deg' }],
  },
  strip: { marginHorizontal: 8, borderRadius: 8, backgroundColor: colors.background },
  cards: { gap: 6, padding: 8 },
  all: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: colors.fillLight,
  },
  list: { height: DEVICE_HEIGHT / 2, backgroundColor: colors.fillPrimary },
  steps: { gap: 12, paddingTop: 8, paddingHorizontal: 16 },
});
