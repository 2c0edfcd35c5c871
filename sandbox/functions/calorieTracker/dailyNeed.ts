type Body = { gender: string; age: number; weightKg: number; heightCm: number; workoutHoursPerWeek: number };

/** The energy that a body needs at rest, by the Mifflin-St Jeor formula. */
const atRest = ({ gender, age, weightKg, heightCm }: Body) => {
  const shift = gender === 'male' ? 5 : gender === 'female' ? -161 : -78;
  return 10 * weightKg + 6.25 * heightCm - 5 * age + shift;
};

/**
 * The recommended amounts for a day. Carbohydrates provide 50 % of the energy, protein 20 % and fats 30 %. Up to 10 % may be
 * sugar.
 */
export const dailyNeed = (body: Body) => {
  const activity = Math.min(1.3 + 0.035 * body.workoutHoursPerWeek, 2.2);
  const calories = Math.max(1200, Math.round((atRest(body) * activity) / 10) * 10);
  return {
    calories,
    carbs: Math.round((calories * 0.5) / 4),
    protein: Math.round((calories * 0.2) / 4),
    fats: Math.round((calories * 0.3) / 9),
    sugar: Math.round((calories * 0.1) / 4),
  };
};
