import { type ReactElement, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type RefreshControlProps,
  StyleSheet,
  View,
} from 'react-native';
import { DEVICE_HEIGHT } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { useToday } from '@/base/time/useToday';
import { DatePill } from '@/elements/calendar/DatePill';
import { PlainList } from '@/elements/lists/PlainList';
import { colors } from '@/elements/theme';
import { formatDayName } from '../days';
import { CalorieFact } from './CalorieFact';
import { DAY_HEIGHT, dayAt, type FeedRow, feedRows, MEAL_HEIGHT, newestOffset } from './feedRows';
import { MealRow } from './MealRow';
import type { MealDay } from './mealDays';

type Props = {
  days: MealDay[];
  /** The index of the fact below the newest day. */
  fact: number;
  /** The height at the bottom that the totals cover. */
  bottom: number;
  refreshControl: ReactElement<RefreshControlProps>;
  /** Called when the list has scrolled to the newest meal. */
  onPlaced: () => void;
  /** Called when scrolling has paused. */
  onDayInView: (day: string | undefined) => void;
  onPressMeal: (id: string) => void;
};

const SCROLL_END_MS = 150;

const DayHeader = ({ day }: { day: string }) => {
  const { i18n } = useI18n();
  const today = useToday();
  return (
    <View style={styles.day}>
      <DatePill text={formatDayName(day, 'd MMM yyyy', today, i18n)} />
    </View>
  );
};

/** All meals by day, with the newest at the end. The list starts there, and returns there after a meal was added or deleted. */
export const MealList = ({ days, fact, bottom, refreshControl, onPlaced, onDayInView, onPressMeal }: Props) => {
  const list = useRef<PlainList<FeedRow>>(null);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  // High enough that the newest day can be scrolled to the top, even if it has only one meal.
  const factHeight = Math.max(DEVICE_HEIGHT / 1.8 + bottom, DEVICE_HEIGHT - DAY_HEIGHT - MEAL_HEIGHT);
  const rows = feedRows(days, factHeight);
  const dayRows = rows.flatMap(({ kind }, index) => (kind === 'day' ? [index] : []));

  const [start] = useState({ x: 0, y: newestOffset(rows) });
  const [placed, setPlaced] = useState(0);
  // While another page covers the list, it may have no height and can't scroll.
  const place = (_width: number, height: number) => {
    if (placed === rows.length || height === 0) return;
    list.current?.scrollToOffset({ offset: newestOffset(rows), animated: false });
    setPlaced(rows.length);
    onPlaced();
  };

  useEffect(() => () => clearTimeout(pause.current), []);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    clearTimeout(pause.current);
    pause.current = setTimeout(
      () => onDayInView(dayAt(rows, contentOffset.y, layoutMeasurement.height)),
      SCROLL_END_MS,
    );
  };

  // Created once per render: while it scrolls, the list calls `renderItem` all the time, and React skips unchanged elements.
  const drawn = rows.map((row) => {
    if (row.kind === 'day') return <DayHeader key={row.key} day={row.day} />;
    if (row.kind === 'fact')
      return <CalorieFact key={row.key} number={fact} style={{ height: factHeight, paddingBottom: bottom }} />;
    return <MealRow key={row.key} meal={row.meal} moment={row.moment} isLast={row.isLast} onPress={onPressMeal} />;
  });

  return (
    <PlainList
      ref={list}
      data={rows}
      keyExtractor={({ key }) => key}
      renderItem={({ index }) => drawn[index] ?? null}
      getItemLayout={(_, index) => ({ index, offset: rows[index]?.top ?? 0, length: rows[index]?.height ?? 0 })}
      stickyHeaderIndices={dayRows}
      // On a phone this sets the position before anything is drawn. In a browser only `place` does, after the layout.
      contentOffset={start}
      onContentSizeChange={place}
      // The first row to draw. Later it must be 0, or the list would draw nothing at its top, still waiting to reach this row.
      initialScrollIndex={placed ? 0 : Math.max(0, rows.length - 2)}
      initialNumToRender={12}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={16}
      windowSize={5}
      scrollEventThrottle={16}
      keyboardDismissMode="on-drag"
      refreshControl={refreshControl}
      onScroll={follow}
    />
  );
};

const styles = StyleSheet.create({
  // Opaque, as the header of the day before stays behind it at the top.
  day: { height: DAY_HEIGHT, justifyContent: 'center', backgroundColor: colors.fillLight },
});
