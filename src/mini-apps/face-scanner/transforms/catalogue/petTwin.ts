import { labelOf, optionOf } from '../optionLabels';
import { transformFeature } from '../transformFeature';

const PET_TYPE_OPTIONS = [
  {
    value: 'dog',
    emoji: '🐕',
    labelKey: 'face_skin_scanner.pet_twin_dog',
    twinKey: 'face_skin_scanner.pet_twin_your_dog_twin',
  },
  {
    value: 'cat',
    emoji: '🐱',
    labelKey: 'face_skin_scanner.pet_twin_cat',
    twinKey: 'face_skin_scanner.pet_twin_your_cat_twin',
  },
] as const;

const petTypeOf = optionOf(PET_TYPE_OPTIONS, 'cat');

export const petTwinConfig = transformFeature('petTwin', {
  featureKey: 'pet_twin',
  historyTitle: 'face_skin_scanner.settings_pet_twin',
  footerType: 'petTwin',
  timeConstant: 35_000,
  before: 'loading_you',
  after: 'loading_pet_twin',
  waiting: {
    title: 'loading_finding_pet',
    now: 'loading_you',
    stages: ['loading_analyzing_features', 'loading_searching_pets', 'loading_creating_pet', 'loading_finishing'],
  },
  captureVariant: 'petTypeSelection',
  options: PET_TYPE_OPTIONS,
  defaultValue: 'dog',
  exampleImages: [
    {
      before: 'pet-twin-input-1.jpg',
      after: 'pet-twin-output-dog-1.jpg',
      afterLabelKey: 'face_skin_scanner.pet_twin_dog_twin',
    },
    {
      before: 'pet-twin-input-2.jpg',
      after: 'pet-twin-output-cat-1.jpg',
      afterLabelKey: 'face_skin_scanner.pet_twin_cat_twin',
    },
  ],
  i18n: {
    headerTitle: 'face_skin_scanner.pet_twin',
    cardSubtitle: 'face_skin_scanner.pet_twin_subtitle',
    screenTitle: 'face_skin_scanner.pet_twin_screen_title',
    screenSubtitle: 'face_skin_scanner.pet_twin_screen_subtitle',
    selectionTitle: 'face_skin_scanner.pet_twin_select_type',
  },
  formatSuccessBadgeLabel: labelOf(PET_TYPE_OPTIONS, 'cat'),
  formatStyleLabel: labelOf(PET_TYPE_OPTIONS, 'cat', ({ twinKey }) => twinKey),
  formatHistoryLine: (pet, i18n) => {
    if (!pet) return i18n.t('face_skin_scanner.history_pet_twin_default');
    const name = pet === 'dog' ? 'dog' : 'cat';
    return i18n.t('face_skin_scanner.history_pet_twin_type', {
      type: i18n.t(`face_skin_scanner.history_pet_twin_${name}`),
    });
  },
  request: (choice) => ({ petType: petTypeOf(choice) }),
});
