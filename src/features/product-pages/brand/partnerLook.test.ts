import { partnerLook } from './partnerLook';

const look = (background_color: string | undefined, preferred_partner = true) =>
  partnerLook({
    preferred_partner,
    preferred_partner_colors: { background_color, button_background_color: '#123456' },
  });

test.each([
  ['a three-digit background colour gets a gradient', look('#abc'), { background: '#abc', fill: '#123456' }, 3],
  [
    'buttons have their colour even without a background colour',
    look(undefined),
    { background: undefined, fill: '#123456' },
    0,
  ],
  ['an invalid background colour gets no gradient', look('sky'), { background: 'sky' }, 0],
  ['a brand that isn’t a preferred partner has no colours', look('#abc', false), { isPartner: false }, 0],
])('%s', (_name, drawn, expected, steps) => {
  expect(drawn).toMatchObject(expected);
  expect(drawn.fade ?? []).toHaveLength(steps);
});
