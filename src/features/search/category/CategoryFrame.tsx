import type { ReactNode } from 'react';
import { goBackOr } from '@/base/routes/navigation';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { RequestPermissionLocationModal } from '@/device/permissions/RequestPermissionLocationModal';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { CategoriesHeaderNavigation } from '@/entries/CategoriesHeaderNavigation';
import type { Category } from './api/listingKeys';
import { CategoryHeaderBg } from './pictures/CategoryHeaderBg';

const leave = () => goBackOr('tabs', { screen: 'tab_categories' });

type Props = {
  category: Category;
  /** The text in the title bar, which may also say that the page is loading. */
  title: string;
  /** The category's name, once its listing has loaded. */
  name?: string;
  slug?: string;
  view?: 'list' | 'map';
  children: ReactNode;
};

/** The frame of a category's page, as a list or on a map. */
export const CategoryFrame = ({ category, title, name, slug, view = 'list', children }: Props) => (
  <>
    <ShareableScreen screenName="category" name={name} code="products" variant="ecommerce" useImageTrim="half">
      <SafeAreaViewFixed edges={['top']} style={{ flex: 1, backgroundColor: colors.fillPrimary }}>
        <CategoryHeaderBg slug={slug} />
        <CategoriesHeaderNavigation text={title} view={view} onPressBack={leave} />
        {children}
      </SafeAreaViewFixed>
      <PostHogScreenShot
        properties={
          name === undefined
            ? undefined
            : {
                screen_name: `category_details_${view}`,
                screen_type: 'category',
                category_name: name,
                category_id: category.id,
              }
        }
      />
    </ShareableScreen>
    {name !== undefined && <RequestPermissionLocationModal />}
  </>
);
