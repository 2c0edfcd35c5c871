type Body = { gender: string; age: number; weightKg: number; heightCm: number; workoutHoursPerWeek: number };

/** What a body burns at rest, by its weight, height and age. */
const atRest = ({ gender, age, weightKg, heightCm }: Body) => {
  const shift = gender === 'male' ? 5 : gender === 'female' ? -161 : -78;
  return 10 * weightKg + 6.25 * heightCm - 5 * age + shift;
};

/** Half of the energy from carbohydrates, a fifth from protein, the rest from fats; a tenth of it may be sugar. */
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
