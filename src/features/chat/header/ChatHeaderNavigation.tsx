import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { country } from '@/base/country';
import { goBack } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { CircleIcon } from '@/elements/CircleIcon';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { Heading } from '@/elements/Heading';
import { IconButton } from '@/elements/IconButton';
import { Text } from '@/elements/Text';
import type { BottomSheetRef } from '@/elements/windows/BottomSheet';
import { CartBadge } from '@/entries/CartBadge';
import { useNavigateToCart } from '@/entries/useNavigateToCart';
import type { ChatConfig } from '../apps/ChatConfig';
import { AssistantPicture } from './AssistantPicture';
import { ChatInfoSheet } from './ChatInfoSheet';

const CartButton = () => {
  const { onPress } = useNavigateToCart();
  return (
    <IconButton onPress={() => onPress()}>
      <CircleIcon name="cart" variant="light" buttonSize={27} iconSize={24} iconVariant="primary" />
      <CartBadge />
    </IconButton>
  );
};

/** A chat's header, with the assistant's name and picture. */
export const ChatHeaderNavigation = ({ config }: { config: ChatConfig }) => {
  const { i18n } = useI18n();
  const { top } = useSafeAreaInsets();
  const info = useRef<BottomSheetRef>(null);
  const { nameKey, descriptionKey, assistant } = config;
  const isDoctor = assistant === 'doctor';

  return (
    <View style={{ paddingTop: top + 8, paddingBottom: 12 }}>
      <HeaderNavigation onPressBack={goBack} centerStyles={styles.row}>
        <View style={styles.center}>
          <View style={styles.name}>
            <AssistantPicture assistant={assistant} size={28} />
            <Heading text={i18n.t(nameKey)} weight="bold" numberOfLines={1} style={styles.title} />
          </View>
          {descriptionKey && <Text text={i18n.t(descriptionKey)} size="sm" variant="secondary" numberOfLines={1} />}
        </View>
        <View style={styles.actions}>
          {!isDoctor && country.hasShop && <CartButton />}
          {isDoctor && (
            <IconButton aria-label={i18n.t('buttons.about_assistant')} onPress={() => info.current?.present()}>
              <CircleIcon name="attention" variant="light" buttonSize={27} iconSize={24} />
            </IconButton>
          )}
        </View>
      </HeaderNavigation>
      {isDoctor && <ChatInfoSheet ref={info} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  center: { flex: 1, alignItems: 'center', gap: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  // At least as wide as the back button, so that the name stays in the middle.
  actions: { minWidth: 30, flexDirection: 'row', justifyContent: 'flex-end', gap: 6 },
});
