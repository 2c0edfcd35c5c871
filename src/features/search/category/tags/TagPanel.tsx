import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { ModalDropdown } from '@/catalogue/filters/ModalDropdown';
import { CircleIcon } from '@/elements/CircleIcon';
import { HEADER_NAVIGATION_MIN_HEIGHT } from '@/elements/HeaderNavigation';
import { IconButton } from '@/elements/IconButton';
import { Text } from '@/elements/Text';
import { SCROLL_TIME_MS } from '../scrollTime';
import { TagChips, type TagsProps } from './TagChips';
import { TAG_GAP, TAG_INSET } from './tagSizes';

type Props = TagsProps & { isOpen: boolean; onClose: () => void };

/** A panel with all tags. It opens once the page has scrolled to them. */
export const TagPanel = ({ isOpen, onClose, ...chips }: Props) => {
  const { i18n } = useI18n();
  const { top } = useSafeAreaInsets();
  return (
    <ModalDropdown
      isVisible={isOpen}
      scrollable
      delay={SCROLL_TIME_MS}
      style={{ top: top + HEADER_NAVIGATION_MIN_HEIGHT }}
      onPressOutSide={onClose}
      ListFooterComponent={
        <IconButton style={styles.collapse} styleContainer={styles.parts} onPress={onClose}>
          <Text text={i18n.t('buttons.click_collapse')} variant="weak" />
          <CircleIcon name="arrowStrokeTop" iconSize={9} />
        </IconButton>
      }
    >
      <View style={styles.grid}>
        <TagChips place="grid" {...chips} />
      </View>
    </ModalDropdown>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: TAG_GAP, paddingHorizontal: TAG_INSET, paddingVertical: 5 },
  collapse: { alignSelf: 'center', marginTop: 8, marginBottom: 15 },
  parts: { gap: 4 },
});
