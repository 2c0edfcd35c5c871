import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEVICE_HEIGHT } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import type { ToolId } from '@/base/tools';
import { CircleIcon } from '@/elements/CircleIcon';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { colors } from '@/elements/theme';
import { BottomSheet, type BottomSheetRef } from '@/elements/windows/BottomSheet';
import { useHomeScreen } from '../useHomeScreen';
import { ColourTile, PlainTile } from './tiles';
import { toolRows } from './toolRows';
import { useToolLauncher } from './useToolLauncher';

/** The sheet closes first. Then the tool or its splash opens over the tab. */
const SHEET_CLOSES_MS = 400;

type Props = {
  /** Each increase opens the sheet. */
  requests: number;
  /** The tab in front. The sheet closes when it changes, for instance by a link. */
  tab: string | undefined;
};

export const AiToolsSheet = ({ requests, tab }: Props) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetRef>(null);
  const { launch, splash } = useToolLauncher(useHomeScreen().screen?.splash_screens);

  useEffect(() => () => sheet.current?.dismiss(), [tab]);
  useEffect(() => sheet.current?.present(), [requests]);

  const press = (id: ToolId) => {
    sheet.current?.dismiss();
    launch(id, SHEET_CLOSES_MS);
  };

  return (
    <>
      <BottomSheet ref={sheet} handleComponent={null} backgroundStyle={styles.sheet}>
        <View style={styles.header}>
          <Icon name="aiStar" size={22} />
          <Heading
            text={i18n.t('texts.ai_powered_health_protection')}
            size="lg"
            numberOfLines={1}
            style={styles.title}
          />
          <IconButton style={styles.close} onPress={() => sheet.current?.dismiss()}>
            <CircleIcon name="close" variant="light" buttonSize={26} iconSize={14} iconVariant="primary" />
          </IconButton>
        </View>
        <View style={[styles.tiles, { paddingBottom: bottom + 16 }]}>
          <View style={[styles.row, { height: LARGE }]}>
            <ColourTile id="calorie_tracker" colors={['#FFCF77', '#F5B24A']} pictureSize={112} onPress={press} />
            <View style={styles.column}>
              <ColourTile
                id="period_tracker"
                colors={['#FFADBE', '#F2919A']}
                pictureSize={SMALL_PICTURE}
                onPress={press}
              />
              <ColourTile
                id="drink_water_reminder"
                colors={['#A2C9F5', '#62A9F3']}
                pictureSize={SMALL_PICTURE}
                onPress={press}
              />
            </View>
          </View>
          {PLAIN_ROWS.map((row) => (
            <View key={row[0]} style={styles.row}>
              {row.map((id) => (
                <PlainTile key={id} id={id} onPress={press} />
              ))}
            </View>
          ))}
        </View>
      </BottomSheet>
      {splash}
    </>
  );
};

const LARGE = DEVICE_HEIGHT / 3.2;

/** Fits below the tile's name, also on a low screen. */
const SMALL_PICTURE = Math.min(62, LARGE / 2 - 60);

const PLAIN_ROWS = toolRows(
  ['spiritual_wellness', 'baby_cry_analyzer', 'ehr_analyzer'],
  ['calorie_tracker', 'period_tracker', 'drink_water_reminder'],
);

const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.fillPrimary },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 14 },
  title: { flex: 1 },
  close: { width: 32, height: 32 },
  tiles: { gap: 14, paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 14 },
  column: { flex: 1, gap: 14 },
});
