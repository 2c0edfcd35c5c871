import { useState } from 'react';
import { type NativeScrollEvent, StyleSheet } from 'react-native';
import { ScrollView } from '@/elements/ScrollView';
import { roundTop } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { PressOutside } from '@/elements/windows/PressOutside';
import { EXPAND_BUTTON_WIDTH, ExpandButton } from './ExpandButton';
import { TagChips, type TagsProps } from './TagChips';
import { TAG_GAP, TAG_INSET } from './tagSizes';

type Props = TagsProps & { isExpanded: boolean; onPressMore: () => void; onPressOutside: () => void };

const isAtEnd = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  Math.ceil(layoutMeasurement.width + contentOffset.x) >= contentSize.width;

/** A category's tags in one line that scrolls. A button shows all of them at once. */
export const TagStrip = ({ isExpanded, onPressMore, onPressOutside, ...chips }: Props) => {
  const [isEnd, setEnd] = useState(false);
  const hasMore = chips.tags.length > 3;
  return (
    <PressOutside active={isExpanded} onPressOutside={onPressOutside} style={styles.strip}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setEnd(isAtEnd(nativeEvent))}
        contentContainerStyle={[styles.row, hasMore && styles.clear]}
      >
        <TagChips place="strip" {...chips} />
      </ScrollView>
      {hasMore && <ExpandButton isExpanded={isExpanded} isAtEnd={isEnd} onPress={onPressMore} />}
    </PressOutside>
  );
};

const styles = StyleSheet.create({
  strip: { paddingTop: 13, ...roundTop(12), backgroundColor: colors.fillPrimary },
  row: { gap: TAG_GAP, paddingHorizontal: TAG_INSET },
  clear: { paddingRight: TAG_INSET + EXPAND_BUTTON_WIDTH },
});
