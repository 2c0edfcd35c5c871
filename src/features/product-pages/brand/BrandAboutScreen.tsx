import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import type { BrandStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { useBrandInfo } from './useBrand';

type Props = NativeStackScreenProps<BrandStackParams, 'about'>;

/** The page with a brand's full description. */
export const BrandAboutScreen = ({ route, navigation }: Props) => {
  const { i18n } = useI18n();
  const info = useBrandInfo(Number(route.params.id));
  // Opened from a link, this is the only page: "back" then leads to the brand.
  const leave = () => (navigation.canGoBack() ? navigation.goBack() : navigation.replace('details', route.params));
  return (
    <SafeAreaViewFixed edges={['top', 'bottom']} style={styles.page}>
      <HeaderNavigation text={i18n.t('texts.about_brand')} onPressBack={leave} />
      <WhenLoaded query={info}>
        {({ data }) => {
          const { description = [] } = data.attributes;
          const paragraphs = description.filter(({ tag, content }) => tag === 'p' && content);
          return paragraphs.length > 0 ? (
            <ScrollView contentContainerStyle={styles.paragraphs}>
              {paragraphs.map(({ content }) => (
                <Text key={content} text={content} />
              ))}
            </ScrollView>
          ) : (
            <NoContentPlaceholder />
          );
        }}
      </WhenLoaded>
    </SafeAreaViewFixed>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillLight },
  paragraphs: { gap: 10, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
});
