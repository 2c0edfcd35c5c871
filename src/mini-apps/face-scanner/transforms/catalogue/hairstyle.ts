/*
 * Turns the shared list of hairstyles into picture options and sends the chosen one as the style
 * of the request.
 */
import { HAIRSTYLES } from '../../api/hairstyles';
import { transformFeature } from '../transformFeature';

/**
 * One value yields three names: 'baby_bangs' gives hair-baby-bangs.jpg, hairstyle_baby_bangs and
 * hairstyle_baby_bangs_desc. With a string pattern, replace changes just the first underscore. A
 * style added to HAIRSTYLES therefore needs a picture and two texts.
 */
export const hairstyleConfig = transformFeature('hairstyle', {
  featureKey: 'hairstyle',
  historyTitle: 'face_skin_scanner.settings_hairstyle',
  footerType: 'hairstyle',
  timeConstant: 20_000,
  before: 'loading_original',
  after: 'loading_new_style',
  waiting: {
    title: 'loading_styling_hair',
    stages: ['loading_analyzing_structure', 'loading_applying_hairstyle', 'loading_blending', 'loading_adding_touches'],
  },
  captureVariant: 'styleImageGrid',
  options: HAIRSTYLES.map((value) => ({
    value,
    image: `hair-${value.replace('_', '-')}.jpg`,
    labelKey: `face_skin_scanner.hairstyle_${value}`,
    descriptionKey: `face_skin_scanner.hairstyle_${value}_desc`,
  })),
  defaultValue: 'lob',
  exampleLabel: 'face_skin_scanner.loading_your_photo',
  exampleImages: [
    {
      before: 'hair-input-1.jpg',
      after: 'hair-output-baby-bangs.jpg',
      afterLabelKey: 'face_skin_scanner.hairstyle_baby_bangs',
    },
    {
      before: 'hair-input-2.jpg',
      after: 'hair-output-spiral-perm.jpg',
      afterLabelKey: 'face_skin_scanner.hairstyle_spiral_perm',
    },
  ],
  storedLine: 'face_skin_scanner.hairstyle_stored',
  // The value goes out with its underscore, as in { style: 'baby_bangs' }; the hyphen is for file
  // names.
  request: (style) => ({ style }),
});
