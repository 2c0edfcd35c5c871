/*
 * Draws a section with its own background, a row of slides and a chat button. The carousel reports
 * the slide on which it settles, and that index picks the text and the target of the button in the
 * header. A press on a slide's picture instead opens the target of its banner, which is separate
 * from the button's. Without slides nothing is drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HomeTakeoverSchema, HomeTakeoverSlideSchema } from '@/api/home/schemas';
import { DEVICE_WIDTH } from '@/base/config';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { pageOf, pushTarget } from '@/catalogue/redirects';
import { useContactAgent } from '@/contact/useContactAgent';
import { Button } from '@/elements/Button';
import { Carousel } from '@/elements/carousel/Carousel';
import { Heading } from '@/elements/Heading';
import { PageLink } from '@/elements/PageLink';
import { Picture } from '@/elements/Picture';
import { colors } from '@/elements/theme';
import { CornerPicture } from './CornerPicture';
import { ShelfViewAllButton } from './ShelfViewAllButton';
import { shelfStyles } from './shelfStyles';

type SlideProps = { slide: HomeTakeoverSlideSchema; title: string };

/**
 * The banner may be missing: its image is then skipped, and there is no fallback picture. The
 * slide has no text of its own, so it takes the section's title as its label.
 */
const Slide = ({ slide, title }: SlideProps) => {
  const { banner } = slide.attributes;
  return (
    <PageLink to={pageOf(banner)} aria-label={title} style={styles.slide} onPress={() => pushTarget(banner)}>
      <Picture source={banner?.image} fallback={null} style={styles.picture} />
    </PageLink>
  );
};

/** A section that the shop can fill with another of its brands: slides, and a button to talk to an agent. */
export const TakeOverCarousel = ({ section }: { section: HomeTakeoverSchema }) => {
  const { i18n } = useI18n();
  const { name, chat_button_text, chat_button_link, background_image, slides } = section.attributes;
  const data = slides?.data ?? [];
  // The index outlives a change of the slides, since it is state of this component and not of the
  // data.
  const [index, setIndex] = useState(0);
  const contact = useContactAgent('vuduza_chat');
  const [first] = data;
  if (!first) return null;

  // After a refresh there may be fewer slides.
  const { button_text, button_link, ...target } = (data[index] ?? first).attributes;
  const title = name || i18n.t('texts.qx_care_surgeries');
  // The chat button's `to` makes the same choice between link and chat as this function, so the
  // two have to change together.
  const talk = () => (chat_button_link ? openRoute('web_view_modal', { url: chat_button_link }) : contact.onPress());
  return (
    <View style={[shelfStyles.shelf, styles.section]}>
      {background_image ? (
        <Picture source={background_image} fallback={null} style={StyleSheet.absoluteFill} />
      ) : (
        <View style={[StyleSheet.absoluteFill, styles.background]}>
          <CornerPicture color={colors.fillBrand} />
        </View>
      )}
      <View style={shelfStyles.header}>
        <Heading text={title} weight="bold" variant="light" numberOfLines={1} style={styles.name} />
        <ShelfViewAllButton
          variant="light"
          text={button_text || i18n.t('buttons.learn_more')}
          onPress={() =>
            pushTarget({ link: button_link, target_id: target.target_id, target_type: target.target_type })
          }
        />
      </View>
      <Carousel
        data={data}
        width={WIDTH}
        height={HEIGHT}
        onSettle={setIndex}
        renderItem={(slide) => <Slide slide={slide} title={title} />}
        style={styles.slides}
      />
      <View style={styles.foot}>
        <Button
          variant="senary"
          text={chat_button_text || i18n.t('buttons.talk_to_admin')}
          to={chat_button_link ? 'web_view_modal' : 'chat'}
          onPress={talk}
        />
      </View>
    </View>
  );
};

/**
 * As wide as the shelf, which has a margin of 12 on both sides.
 */
const WIDTH = DEVICE_WIDTH - 24;
/**
 * Each slide has a margin of 4 on both sides, so its picture is 32 points narrower than the screen
 * and 2.5 times as wide as high. On a screen 390 wide that is 358 by 143.2.
 */
const HEIGHT = (DEVICE_WIDTH - 32) / 2.5;

const styles = StyleSheet.create({
  section: { paddingBottom: 16, backgroundColor: colors.fillSenary },
  // Lighter than the button on it.
  background: { backgroundColor: colors.fillNavy },
  name: { flex: 1 },
  slides: { alignSelf: 'center' },
  slide: { flex: 1, marginHorizontal: 4, borderRadius: 8, overflow: 'hidden' },
  picture: { flex: 1 },
  foot: { paddingHorizontal: 14 },
});
