import { partnerLook } from './partnerLook';

const look = (background_color: string | undefined, preferred_partner = true) =>
  partnerLook({
    preferred_partner,
    preferred_partner_colors: { background_color, button_background_color: '#123456' },
  });

test.each([
  ['its ground, in three digits, fades over the pictures', look('#abc'), { ground: '#abc', fill: '#123456' }, 3],
  [
    'without a ground the page stays light, its buttons do not',
    look(undefined),
    { ground: undefined, fill: '#123456' },
    0,
  ],
  ['what is no colour fades nowhere', look('sky'), { ground: 'sky' }, 0],
  ['another brand has no colours', look('#abc', false), { isPartner: false }, 0],
])('%s', (_name, drawn, expected, steps) => {
  expect(drawn).toMatchObject(expected);
  expect(drawn.fade ?? []).toHaveLength(steps);
});
