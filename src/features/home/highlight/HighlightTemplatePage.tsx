/*
 * Draws a campaign from its data as one scrolling page: header, gallery, brand block, introduction
 * picture, then the sections in the order given. The template's colours and texts are passed down
 * to the parts, which skip what is missing. A campaign with no content at all gets a placeholder
 * instead, below the same back button.
 */
import { StyleSheet } from 'react-native';
import type { HighlightsResponse, HighlightTemplateSchema } from '@/api/highlights/schemas';
import { Picture } from '@/elements/Picture';
import { ProgressiveSections } from '@/elements/ProgressiveSections';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { ScrollView } from '@/elements/ScrollView';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { BackHeader } from './BackHeader';
import { backgroundStyle } from './colors';
import { HighlightBrandSection } from './HighlightBrandSection';
import { HighlightGallery } from './HighlightGallery';
import { HighlightHeaderSection } from './HighlightHeaderSection';
import { HighlightSection } from './HighlightSection';

/** A campaign that the app draws itself, with the shop's texts, pictures and colours. */
export const HighlightTemplatePage = ({ campaign }: { campaign: HighlightsResponse['data'] }) => {
  const padding = useBottomPadding();
  const { gallery_images, sections } = campaign.attributes;
  // The empty object lets the parts read fields without checking for a template first.
  const template: Partial<HighlightTemplateSchema> = campaign.attributes.template ?? {};
  const pictures = gallery_images?.data ?? [];
  const parts = sections?.data ?? [];
  // Asks for the campaign's own template, since the local one is never missing. Without a
  // template, 0 pictures and 1 section add up to 1, so the page is still drawn.
  const isEmpty = !campaign.attributes.template && pictures.length + parts.length === 0;
  // The key gives each campaign a new scroll view, so the next one doesn't open at the last one's
  // scroll position. The gallery is left out for an empty list, which also spares its query. A
  // missing picture entry is passed on as `undefined`, and the gallery gives it a square.
  return (
    <SafeAreaViewFixed edges={['top']} style={[styles.page, backgroundStyle(template.background_color)]}>
      <BackHeader />
      {isEmpty ? (
        <NoContentPlaceholder />
      ) : (
        <ScrollView key={campaign.id} showsVerticalScrollIndicator={false} contentContainerStyle={padding}>
          <ProgressiveSections initialCount={2} areOptional>
            <HighlightHeaderSection template={template} />
            {pictures.length > 0 && (
              <HighlightGallery pictures={pictures.map((picture) => picture?.attributes.image_url)} />
            )}
            <HighlightBrandSection template={template} />
            {template.introduction_image_url && (
              <Picture
                source={template.introduction_image_url}
                fallback={null}
                contentFit="contain"
                style={styles.introduction}
              />
            )}
            {parts.map((section) => (
              <HighlightSection key={section.id} section={section} template={template} />
            ))}
          </ProgressiveSections>
        </ScrollView>
      )}
    </SafeAreaViewFixed>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillPrimary },
  introduction: { minHeight: 450, marginTop: 20 },
});
