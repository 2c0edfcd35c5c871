import type { Lookup } from '@/base/texts/lookup';
import { type ColorToken, colors } from '@/elements/theme';

/** How much water the assistant is drawn with: 1 is almost empty, 5 is full. */
export type Fill = 1 | 2 | 3 | 4 | 5;

export type HydrationLevel = { description: string; gradientColors: readonly [string, string]; fill: Fill };

type Gradient = Extract<ColorToken, `gradient${string}Start`> extends `gradient${infer Name}Start` ? Name : never;

const STAGES = [
  { from: 100, name: 'goal_achieved', gradient: 'CategoryTagsSuccess', fill: 5 },
  { from: 75, name: 'almost_there', gradient: 'CategoryTagsPrimary', fill: 4 },
  { from: 50, name: 'halfway', gradient: 'ContactAdminsButton', fill: 3 },
  { from: 25, name: 'getting_started', gradient: 'Warning', fill: 2 },
] as const satisfies { from: number; name: string; gradient: Gradient; fill: Fill }[];

const DRY = { name: 'need_more_water', gradient: 'CategoryTagsError', fill: 1 } as const;

/** The text, colours and drawing for a day's progress. */
export const getHydrationLevel = (percent: number, i18n: Lookup): HydrationLevel => {
  const { name, gradient, fill } = STAGES.find(({ from }) => percent >= from) ?? DRY;
  return {
    description: i18n.t(`drink_water_reminder.hydration_status.${name}_description`),
    gradientColors: [colors[`gradient${gradient}Start`], colors[`gradient${gradient}End`]],
    fill,
  };
};
