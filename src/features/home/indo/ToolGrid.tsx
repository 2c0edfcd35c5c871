import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { type ToolId, toolFacts, tools } from '@/base/tools';
import { haptics } from '@/elements/haptics';
import { lazyPart } from '@/elements/lazyPart';
import { PageLink } from '@/elements/PageLink';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { LazyToolDrawing } from '../aiTools/LazyToolDrawing';
import { toolRows } from '../aiTools/toolRows';
import { trackToolPress } from '../aiTools/trackToolPress';
import { MEAL_SCAN_SIZE } from './mealScanSize';
import { SectionTitle } from './SectionTitle';

const PICTURE = moderateScale(48);

type MovingProps = { isSeen: boolean };

const Placeholder = () => <View style={{ width: MEAL_SCAN_SIZE, height: MEAL_SCAN_SIZE }} />;

const MealScan = lazyPart<MovingProps>(() => import('./MealScan').then((module) => module.MealScan), Placeholder);

const ROWS = toolRows([
  'calorie_tracker',
  'spiritual_wellness',
  'period_tracker',
  'baby_cry_analyzer',
  'ehr_analyzer',
  'face_skin_scanner',
]);

const launch = (id: ToolId) => {
  haptics.buttonPress();
  trackToolPress(id);
  tools[id].open();
};

const ToolTile = ({ id, isSeen }: { id: ToolId } & MovingProps) => {
  const { i18n } = useI18n();
  const { name, shortName = name, route } = toolFacts(id);
  return (
    <PageLink to={route} style={styles.tile} onPress={() => launch(id)}>
      <Text text={i18n.t(shortName)} weight="medium" numberOfLines={2} style={styles.name} />
      {id === 'calorie_tracker' ? (
        <View style={styles.moving}>
          <MealScan isSeen={isSeen} />
        </View>
      ) : (
        <LazyToolDrawing id={id} size={PICTURE} />
      )}
    </PageLink>
  );
};

/** The health tools, in one block with round corners. */
export const ToolGrid = ({ isSeen }: MovingProps) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.section}>
      <SectionTitle text={i18n.t('texts.ai_health_protection')} hasStar />
      <View style={styles.grid}>
        {ROWS.map((row) => (
          <View key={row[0]} style={styles.row}>
            {row.map((id) => (
              <ToolTile key={id} id={id} isSeen={isSeen} />
            ))}
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginBottom: 48 },
  grid: { gap: 4, marginHorizontal: 16, borderRadius: 24, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: 4 },
  tile: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 80,
    paddingHorizontal: 10,
    paddingVertical: 12,
    backgroundColor: colors.fillPrimary,
  },
  name: { flex: 1, fontSize: moderateScale(15), lineHeight: moderateScale(22) },
  moving: { marginVertical: -8, marginRight: -8 },
});
