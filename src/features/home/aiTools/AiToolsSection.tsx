import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { type ToolId, tools } from '@/base/tools';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { softShadow } from '@/elements/softShadow';
import { colors } from '@/elements/theme';
import type { SplashScreens } from '../splash/splashes';
import { AssistantBubble } from './AssistantBubble';
import { ToolCard } from './ToolCard';
import { useToolLauncher } from './useToolLauncher';

const ids = Object.keys(tools) as ToolId[];
/** Four in a row. */
const ROWS = ids.flatMap((_, at) => (at % 4 === 0 ? [ids.slice(at, at + 4)] : []));

/** The health tools on the home, and the assistant's greeting. */
export const AiToolsSection = ({ splashScreens }: { splashScreens: SplashScreens }) => {
  const { i18n } = useI18n();
  const { launch, splash } = useToolLauncher(splashScreens);
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <Icon name="aiStar" size={18} />
        <Heading text={i18n.t('texts.ai_health_prevention')} />
      </View>
      {ROWS.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map((id) => (
            <ToolCard key={id} id={id} onPress={(tool) => launch(tool)} />
          ))}
        </View>
      ))}
      <AssistantBubble />
      {splash}
    </View>
  );
};

const styles = StyleSheet.create({
  section: {
    gap: 8,
    marginHorizontal: 12,
    marginBottom: 10,
    padding: 8,
    borderWidth: 1,
    borderColor: colors.borderDefault,
    borderRadius: 12,
    backgroundColor: colors.fillSeptenary,
    ...softShadow(12, 1),
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 4 },
  row: { flexDirection: 'row', gap: 6 },
});
