/*
 * Shows discount branches on a map and keeps them in step with the visible area. The map list
 * reports its region through setViewport, the new state gives useDiscountBranches another area to
 * ask for, and the answer goes back into the same list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { itemsOf } from '@/api/itemsOf';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { goBack } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { MapContainer } from '@/device/map/MapContainer';
import { SearchResultBranchesMapList } from '@/device/map/SearchResultBranchesMapList';
import { RequestPermissionLocationModal } from '@/device/permissions/RequestPermissionLocationModal';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { ResultsSky } from '@/elements/pictures/ResultsSky';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useDiscountBranches } from './useDiscountBranches';

/**
 * Outside the component, so each render passes the same object.
 */
const PROPERTIES = { screen_name: 'offline_discount_map', screen_type: 'offline_discount' };

/** A map of the branches that give a discount on bills paid with the app. */
export const OfflineDiscountMapScreen = () => {
  const { i18n } = useI18n();
  // Undefined until the map reports its first region, and no branches are requested before that.
  const [viewport, setViewport] = useState<string>();
  // isFetching is true for each request, but false while the query is still disabled. That is why
  // the list also counts as loading when viewport is undefined: otherwise an empty map would look
  // like a finished search before the first region is known.
  const { data, isFetching } = useDiscountBranches(viewport);
  useScreenEvent('offline_discount_map');
  useOneSignalPageValueTrigger('offline_discount');
  useOneSignalPageValueTrigger('offline_discount_map');
  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      <ResultsSky />
      <HeaderNavigation onPressBack={goBack} centerStyles={styles.center}>
        <Text text={i18n.t('texts.offline_discount')} size="lg" weight="semibold" numberOfLines={2} role="heading" />
      </HeaderNavigation>
      <MapContainer tab="branch">
        <SearchResultBranchesMapList
          hasCoupons
          data={itemsOf([data])}
          isLoading={isFetching || viewport === undefined}
          onChangeMapRegion={setViewport}
        />
      </MapContainer>
      <PostHogScreenShot properties={PROPERTIES} />
      <RequestPermissionLocationModal />
    </SafeAreaViewFixed>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillPrimary },
  // The title is too long for one line of a small phone.
  center: { flexShrink: 1 },
});
