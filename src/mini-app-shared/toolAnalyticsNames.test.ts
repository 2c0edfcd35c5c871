import { toolAnalyticsNames } from './toolAnalyticsNames';

test.each([
  [
    'calorie_tracker',
    'settings',
    'calorie_tracker_settings',
    'calorie_tracker_settings',
    'calorie_tracker',
    'calorie_tracker',
  ],
  [
    'spiritual_wellness',
    'tarot',
    'spiritual_wellness_tarot',
    'spiritual_wellness_tarot',
    'spiritual_wellness_tarot',
    'spiritual_wellness',
  ],
  [
    'face_skin_scanner',
    'hairstyle',
    'face_skin_scanner_hairstyle',
    'face_skin_scanner_hairstyle',
    'face_skin_scanner_hairstyle',
    'face_skin_scanner_hairstyle',
  ],
  ['period_tracker', undefined, 'period_tracker_home', 'period_tracker', 'period_tracker', 'period_tracker'],
] as const)('the analytics names of %s, page %s', (tool, below, event, page, screenshot, card) => {
  expect(toolAnalyticsNames(tool, below)).toMatchObject({ event, page, screenshot, card });
});

// On all other pages `card` and `buttons` are the same.
test('the buttons of a shared comparison have another name', () => {
  expect(toolAnalyticsNames('face_skin_scanner', 'skin_comparison')).toMatchObject({
    card: 'face_skin_scanner_skin_comparison',
    buttons: 'face_skin_scanner',
  });
});
