import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { useI18n } from '@/base/texts/useI18n';
import { AbsoluteLoader } from '@/elements/AbsoluteLoader';
import { Button } from '@/elements/Button';
import { CircleIcon } from '@/elements/CircleIcon';
import { CarouselPagination } from '@/elements/carousel/CarouselPagination';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { VerticalFlatListLoader } from '@/elements/lists/VerticalFlatListLoader';
import { ProgressiveSections } from '@/elements/ProgressiveSections';
import { Text } from '@/elements/Text';
import { Sample } from '../Sample';

export const ScaffoldSection = () => {
  const { i18n } = useI18n();
  const [page, setPage] = useState(1);
  const progress = useSharedValue(1);
  useEffect(() => {
    progress.set(withTiming(page, { duration: 300 }));
  }, [page]);
  const back = () => {};

  return (
    <>
      <Sample name="HeaderNavigation">
        <HeaderNavigation onPressBack={back} text={i18n.t('buttons.profile')} />
        <HeaderNavigation onPressBack={back} text={i18n.t('texts.not_found_search_text')}>
          <Button
            variant="transparent"
            fullWidth={false}
            compactHorizontal
            compactVertical
            style={{ marginLeft: 'auto' }}
          >
            <CircleIcon name="cart" variant="light" buttonSize={31} iconSize={18} />
          </Button>
        </HeaderNavigation>
        <HeaderNavigation onPressBack={back} backVariant="circled" />
      </Sample>
      <Sample name="CarouselPagination">
        <CarouselPagination count={4} progress={progress} onPress={setPage} />
      </Sample>
      <Sample name="Sections: the first with the page, the others once it can be seen">
        <ProgressiveSections initialCount={1}>
          <Text text="1" />
          <Text text="2" />
          <Text text="3" />
        </ProgressiveSections>
      </Sample>
      <Sample name="AbsoluteLoader, VerticalFlatListLoader">
        <View style={{ height: 90 }}>
          <VerticalFlatListLoader />
          <AbsoluteLoader style={{ top: 8 }} />
        </View>
      </Sample>
    </>
  );
};
