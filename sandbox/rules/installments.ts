/** Cards split a payment from this sum on. */
export const INSTALLMENTS_FROM = 3000;

const MONTHS = [3, 6, 10];

export const leftToInstallments = (price: number) => Math.max(0, INSTALLMENTS_FROM - price);

/** Small packages are split into fewer parts; null is no limit. */
export const monthLimit = (price: number) => (price < 5000 ? [3, 6] : null);

/** What a sum costs by the month. */
export const installmentPlans = (price: number, limit = monthLimit(price)) =>
  leftToInstallments(price) > 0
    ? []
    : MONTHS.filter((month) => !limit || limit.includes(month)).map((month) => ({
        month,
        price: Math.ceil((price / month) * 100) / 100,
      }));
