/*
 * Sets up the pet lookalike transform, where the choice of dog or cat picks the result label, the
 * stored name and the petType of the request.
 */
import { transformFeature } from '../transformFeature';

/**
 * Each value is part of further keys below, so it has to match their spelling.
 */
const PET_TYPE_OPTIONS = [
  { value: 'dog', emoji: '🐕', labelKey: 'face_skin_scanner.pet_twin_dog' },
  { value: 'cat', emoji: '🐱', labelKey: 'face_skin_scanner.pet_twin_cat' },
] as const;

/**
 * The example captions use pet_twin_dog_twin and pet_twin_cat_twin, which lack the "your" of the
 * result label.
 */
export const petTwinConfig = transformFeature('petTwin', {
  featureKey: 'pet_twin',
  footerType: 'petTwin',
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
  // 'dog' gives pet_twin_your_dog_twin, "Your Dog Twin".
  formatStyleLabel: (pet, { t }) => t(`face_skin_scanner.pet_twin_your_${pet}_twin`),
  storedLine: 'face_skin_scanner.pet_twin_stored',
  // Values other than 'dog' take the cat key.
  nameStored: (pet) => `face_skin_scanner.pet_twin_${pet === 'dog' ? 'dog' : 'cat'}`,
  request: (petType) => ({ petType }),
});
