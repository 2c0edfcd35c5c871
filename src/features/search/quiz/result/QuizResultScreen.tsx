import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { itemsOf } from '@/api/itemsOf';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { goBack } from '@/base/routes/navigation';
import type { QuizStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { Listing } from '@/catalogue/Listing';
import { BrandsProductsMapList } from '@/device/map/BrandsProductsMapList';
import { MapContainer } from '@/device/map/MapContainer';
import { RequestPermissionLocationModal } from '@/device/permissions/RequestPermissionLocationModal';
import { HEADER_NAVIGATION_MIN_HEIGHT, HeaderNavigation } from '@/elements/HeaderNavigation';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { isLocation, type QuizAnswers } from '../answers';
import { useQuizSearchBrands } from '../api/useQuizSearchBrands';
import { CategoryButton } from '../CategoryButton';
import { QuizNoResultModal } from './QuizNoResultModal';
import { searchOf } from './searchOf';

/** The clinics that match the answers, on a map. */
export const QuizResultScreen = ({ route }: NativeStackScreenProps<QuizStackParams, 'result'>) => {
  const { i18n } = useI18n();
  const { top } = useSafeAreaInsets();
  const { quiz_type = '', category_id } = route.params ?? {};
  const answers = { ...route.params?.answers } as QuizAnswers;
  const categoryId = toOptionalNumber(category_id);
  const { data, isError, isFetching, isSuccess, refetch } = useQuizSearchBrands(searchOf(quiz_type, answers));
  useScreenEvent('quiz_result', { category_id: categoryId });
  useOneSignalPageValueTrigger('quiz_result');

  const clinics = itemsOf([data]);
  const { lat, lng } = isLocation(answers.location) ? answers.location : {};

  return (
    <View style={styles.page}>
      {isError && !data ? (
        <NotLoaded onRetry={refetch} />
      ) : (
        <MapContainer styleGradient={{ minHeight: top + HEADER_NAVIGATION_MIN_HEIGHT + 30 }}>
          <Listing name="quiz_list_products_brands_map">
            <BrandsProductsMapList
              data={clinics}
              isLoading={isFetching}
              initialLocation={lat && lng ? { lat, lng } : undefined}
              emptyText={i18n.t('texts.quiz_no_result_text')}
            />
          </Listing>
        </MapContainer>
      )}
      <HeaderNavigation
        text={i18n.t('texts.your_results')}
        onPressBack={goBack}
        centerStyles={styles.end}
        style={[styles.header, { top }]}
      >
        <CategoryButton text={i18n.t('buttons.go_to_dental_page')} categoryId={categoryId} />
      </HeaderNavigation>
      <RequestPermissionLocationModal />
      <QuizNoResultModal isOpen={isSuccess && clinics.length === 0} onPressBack={goBack} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { position: 'absolute', left: 0, right: 0, zIndex: 3 },
  end: { alignItems: 'flex-end' },
});
